import { SSpacer } from '@/components/layout/SSpacer';
import { SText } from '@/components/text/SText';
import { SPACING } from '@/customization/theme';
import { color, number } from '../../kit/controls';
import { HeadedPage } from '../../kit/HeadedPage';
import { story, type Values } from '../../kit/story';

export default { title: 'SSpacer' };

const controls = { background: color('background', '#50E3C2'), size: number('size', SPACING.SPACING6) };

const Hello = ({ children }: { children: string }) => (
  <SText typo="H2" align="center" style={{ margin: 10 }}>
    {children}
  </SText>
);

function Spacers({ background, size }: Values<typeof controls>) {
  const spacer = <SSpacer size={size} style={{ backgroundColor: background.tint(100).hexString() }} />;
  return (
    <HeadedPage background={background} heading="A view with two spacers">
      <Hello>HELLO</Hello>
      {spacer}
      <Hello>HELLO2</Hello>
      {spacer}
      <Hello>HELLO3</Hello>
    </HeadedPage>
  );
}

export const CustomSize = { name: 'custom size', ...story(controls, Spacers) };
