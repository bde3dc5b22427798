import { StyleSheet } from 'react-native';
import { SButton } from '@/components/buttons/SButton';
import { Page } from '@/components/page/Page';
import { SHeading } from '@/components/text/SHeading';
import { BLACK, WHITE } from '@/customization/Color';
import { SCollapsibleFooter } from '@/scopes/Gameplay/answer/footer/SCollapsibleFooter';
import { story } from '../../kit/story';

export default { title: 'SCollapsibleFooter' };

const Footer = () => (
  <Page
    background={WHITE}
    scrollEnabled={false}
    forceInsetTop={false}
    forceInsetBottom={false}
    style={styles.page}
  >
    <SHeading content="SCollapsibleFooter with a button" color={BLACK} />
    <SCollapsibleFooter label="Footer" style={styles.footer}>
      <SHeading content="Hello" color={BLACK} />
      <SButton content="Click" />
    </SCollapsibleFooter>
  </Page>
);

export const Default = { name: 'default', ...story({}, Footer) };

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  footer: { position: 'absolute', bottom: 0 },
});
