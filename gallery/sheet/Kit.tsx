import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SAlert } from '@/components/banner/SAlert';
import { useInfo } from '@/components/banner/useInfo';
import { withInfo } from '@/components/banner/withInfo';
import { SButton, SButtonWithLoading } from '@/components/buttons/SButton';
import { STextTouchable } from '@/components/buttons/STextTouchable';
import { UButton } from '@/components/buttons/UButton';
import { UIconToggle } from '@/components/buttons/UIconToggle';
import { SField } from '@/components/forms/SField';
import { SSubheaderSearch } from '@/components/forms/SSubheaderSearch';
import { SContainer } from '@/components/layout/SContainer';
import { SDivider } from '@/components/layout/SDivider';
import { SStickToBottom } from '@/components/layout/SStickToBottom';
import { MOffline } from '@/components/modals/MOffline';
import { MVersionUpdate } from '@/components/modals/MVersionUpdate';
import { SModal } from '@/components/modals/SModal';
import { Spinner } from '@/components/motion/Spinner';
import { Page } from '@/components/page/Page';
import { USvg } from '@/components/pictures/USvg';
import { UActivityProgressNode } from '@/components/progress/UActivityProgressNode';
import { SHeading } from '@/components/text/SHeading';
import { SText } from '@/components/text/SText';
import { STitle } from '@/components/text/STitle';
import { UText } from '@/components/text/UText';
import { BLACK, Color, WHITE } from '@/customization/Color';
import { COLORS } from '@/customization/theme';
import { Info, InfoSuccess } from '@/store/infoMessages';

const answerLater = () => new Promise(resolve => setTimeout(resolve, 1500));

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <UText typo="CAPTION_STRONG" color={new Color(COLORS.CORE_BLACK).tint(400)} style={styles.name}>
      {title}
    </UText>
    {children}
  </View>
);

/** Draws a button, and beside it what the button opens. */
export function Opener({
  name,
  children,
}: {
  name: string;
  children: (visible: boolean, close: () => void) => ReactNode;
}) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <SButton size="small" content={name} onPress={() => setVisible(true)} />
      {children(visible, () => setVisible(false))}
    </>
  );
}

interface Text {
  content: string;
  onChangeText: (text: string) => void;
}

/** Holds the text of a field, as its screen does. */
function Typing({ start = '', children }: { start?: string; children: (text: Text) => ReactNode }) {
  const [content, onChangeText] = useState(start);
  return children({ content, onChangeText });
}

const Messages = withInfo(function Messages() {
  const { setInfo } = useInfo();
  return (
    <View style={styles.row}>
      <SButton
        size="small"
        content="Info"
        onPress={() => setInfo(new Info('Oops! It looks like you are offline.'))}
      />
      <SButton size="small" content="Success" onPress={() => setInfo(new InfoSuccess('Saved'))} />
    </View>
  );
});

export function Kit({ color }: { color: Color }) {
  const contrast = color.getContrastColor();
  return (
    <View>
      <Section title="Texts">
        <STitle content="Your day is ready" color={color} />
        <SText title="Title">A paragraph of running text that is long enough to take a second line.</SText>
        <SText notice="Notice">The body under a notice is bold.</SText>
        <SText type="small" strong>
          Small and strong
        </SText>
        <SHeading label="Label" content="A heading under its label" />
        <SHeading notice="A notice below" content="A heading that is long enough for two lines" />
        <SHeading type="compact" content="Compact" />
      </Section>
      <Section title="Buttons">
        <SButton content="Continue" color={color} secondaryColor={contrast} />
        <SButton content="Continue" icon="nav-next" color={color} secondaryColor={contrast} />
        <SButton content="Ghost" type="ghost" color={color} secondaryColor={color} />
        <SButton content="Fluid" constraints="fluid" color={color} secondaryColor={contrast} />
        <SButton content="Compact" size="compact" icon="favorite" color={color} secondaryColor={contrast} />
        <SButton content="Small" size="small" color={color} secondaryColor={contrast} />
        <SButton content="Disabled" disabled color={color} secondaryColor={contrast} />
        <SButton content="Disabled, grey" disabled disabledOpaque icon="lock" color={color} />
        <SButton content="A label that takes more than one line" color={color} secondaryColor={contrast} />
        <SButton content="Loading" loading color={color} secondaryColor={contrast} />
        <SButtonWithLoading
          content="Answers late"
          color={color}
          secondaryColor={contrast}
          onPress={answerLater}
          onRequestEnd={() => undefined}
        />
        <View style={styles.row}>
          <UButton label="Next" icon="nav-next" constraints="wrap" color={color} secondaryColor={contrast} />
          <UButton
            content="Next"
            icon="nav-next"
            iconPosition="right"
            constraints="wrap"
            color={color}
            secondaryColor={contrast}
          />
        </View>
        <STextTouchable content="Need help?" icon="nav-next" color={color} />
        <STextTouchable type="small" content="Skip" color={BLACK} />
        <View style={[styles.row, { backgroundColor: color.hexString() }]}>
          {[21, 26, 28, 32, 64].map(size => (
            <Spinner key={size} size={size} color={contrast} />
          ))}
        </View>
      </Section>
      <Section title="Dialogs">
        <Opener name="Dialog">
          {(visible, close) => (
            <SModal visible={visible} onDismiss={close} dismissOnPressOut>
              <SText title="Log out">Do you really want to leave?</SText>
              <SDivider />
              <STextTouchable content="Stay" onPress={close} />
            </SModal>
          )}
        </Opener>
        <Opener name="Offline">
          {(visible, close) => (
            <MOffline
              visible={visible}
              title="You are offline"
              explanation="To continue please connect to the internet and try again"
              buttonContent="Try Again"
              onPress={close}
            />
          )}
        </Opener>
        <Opener name="Update">
          {(visible, close) => (
            <MVersionUpdate
              visible={visible}
              color={color}
              title="New version available"
              content="To continue playing, please update your app to the new version"
              buttonContent="Update now"
              closeContent="Close"
              onPress={close}
              onClose={close}
            />
          )}
        </Opener>
      </Section>
      <Section title="Containers and dividers">
        <SDivider />
        <SDivider text="or" color={color} />
        <SDivider text="A caption that is long enough to take more than a single line" />
        {(['standard', 'compact', 'card', 'carousselCard', 'systemCard'] as const).map(type => (
          <SContainer key={type} type={type}>
            <SText>{type}</SText>
          </SContainer>
        ))}
      </Section>
      <Section title="Fields">
        <Typing>{text => <SField placeholder="First name" {...text} />}</Typing>
        <Typing start="Ada Lovelace">
          {text => <SField explanationText="Name *" notice="As it stands on the parcel" {...text} />}
        </Typing>
        <Typing start="secret">
          {text => (
            <SField
              {...text}
              secureTextEntry
              icon={<UIconToggle name="show" label="Show the password" />}
              color={color}
              secondaryColor={color}
            />
          )}
        </Typing>
        <Typing start="no address">{text => <SField error {...text} />}</Typing>
        <Typing>{text => <SField sizeType="compact" placeholder="Compact" {...text} />}</Typing>
        <Typing>{text => <SField placeholder="Feedback" textAreaHeight={136} {...text} />}</Typing>
        <View style={{ backgroundColor: color.hexString(), paddingTop: 16 }}>
          <Typing start="query">
            {text => (
              <SSubheaderSearch
                {...text}
                showIcon={text.content !== ''}
                onIconPress={() => text.onChangeText('')}
                color={contrast}
                secondaryColor={contrast}
              />
            )}
          </Typing>
          <Typing start="wrong">
            {text => <SField error errorType="white" color={contrast} secondaryColor={contrast} {...text} />}
          </Typing>
        </View>
      </Section>
      <Section title="Drawings and nodes">
        <View style={styles.row}>
          <USvg height={64} />
          <USvg image="placeholder-avatar" width={64} colors={[color.tint(100), color]} />
          {(['played', 'missed', 'pending', 'playable'] as const).map(status => (
            <UActivityProgressNode key={status} status={status} />
          ))}
        </View>
      </Section>
      <Section title="Messages">
        {(['Success', 'Info', 'Replay', 'Error'] as const).map(type => (
          <SAlert key={type} type={type} content={`${type}: a message that can take more than a line`} />
        ))}
        <Messages />
      </Section>
      <Section title="Page">
        <View style={styles.page}>
          <Page
            background={color.tint(100)}
            headerProps={{
              title: 'Documents',
              icon: 'search',
              actionLabel: 'Search',
              background: color,
              subHeader: <SSubheaderSearch placeholder="Search here" secondaryColor={contrast} />,
            }}
          >
            {['A day', 'that takes', 'more room', 'than there is'].map(text => (
              <SHeading key={text} content={text} />
            ))}
            <SStickToBottom>
              <SButton content="At the foot" color={color} secondaryColor={contrast} />
            </SStickToBottom>
          </Page>
        </View>
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: 400 },
  section: { backgroundColor: WHITE.hexString(), paddingBottom: 24 },
  name: { margin: 16, textTransform: 'uppercase' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', padding: 16 },
});
