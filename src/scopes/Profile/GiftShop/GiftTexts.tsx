import { SText } from '@/components/text/SText';

export const GiftTexts = ({ title, description }: { title: string; description: string }) => (
  <>
    <SText type="small" strong>
      {title}
    </SText>
    <SText typo="CAPTION">{description}</SText>
  </>
);
