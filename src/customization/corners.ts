export const CORNERS = {
  CORNER1: 2,
  CORNER2: 4,
  CORNER3: 8,
  CORNER4: 12,
} as const;
