import { MPlayer } from '@/components/modals/MPlayer';
import { color, text } from '../../kit/controls';
import { useToggle } from '../../kit/harness';
import { PlainButton } from '../../kit/PlainButton';
import { portraitOrNull } from '../../kit/pictureControls';
import { story, type Values } from '../../kit/story';

export default { title: 'MPlayer' };

const controls = {
  image: portraitOrNull('Image url'),
  name: text('Name', 'Eliott Fontanelle'),
  color: color('Color', '#F74F9E'),
  actionContent: text('Action content', 'Favorite'),
  closeContent: text('Close content', 'Close'),
};

function Player(props: Values<typeof controls>) {
  const [isVisible, toggle, setIsVisible] = useToggle();
  const [isFav, toggleFav] = useToggle();
  return (
    <>
      <PlainButton title="Toggle" onPress={toggle} />
      <MPlayer
        {...props}
        isVisible={isVisible}
        isFav={isFav}
        playerId={1}
        onPress={toggleFav}
        onDismiss={() => setIsVisible(false)}
      />
    </>
  );
}

export const Default = { name: 'default', ...story(controls, Player) };
