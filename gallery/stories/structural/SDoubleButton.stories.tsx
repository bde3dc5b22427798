import { SDoubleButton } from '@/scopes/Gameplay/answer/bonus/SDoubleButton';
import { announceBonus, Reload } from '../../kit/bonusQuestion';
import { color } from '../../kit/controls';
import { story } from '../../kit/story';

export default { title: 'SDoubleButton' };

const controls = { color: color('Color', '#2F9E9E') };

const buttons = (isCorrect: boolean) =>
  story(controls, props => (
    <Reload background="#fff">
      <SDoubleButton
        {...props}
        content={{ true: 'Yes', false: 'No' }}
        gameplayCorrectlyAnswered={isCorrect}
        onPress={announceBonus}
      />
    </Reload>
  ));

export const Correct = { name: 'gameplay correctly answered', ...buttons(true) };
export const Wrong = { name: 'gameplay wrongly answered', ...buttons(false) };
