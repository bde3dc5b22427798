import { globSync } from 'node:fs';
import path from 'node:path';
import { expect } from '@playwright/test';
import { GROUPS, test } from './gallery.ts';

test('every file of stories is a group of its own name', () => {
  const files = globSync('gallery/stories/**/*.stories.tsx').map(file => path.basename(file, '.stories.tsx'));
  expect([...GROUPS.keys()].sort()).toEqual(files.sort());
});

for (const [group, stories] of GROUPS) {
  test(`${group} draws without a fault`, async ({ gallery }) => {
    for (const { id, name } of stories) {
      await gallery.open(id);
      expect(gallery.faults.splice(0), `The story "${name}"`).toEqual([]);
    }
  });
}
