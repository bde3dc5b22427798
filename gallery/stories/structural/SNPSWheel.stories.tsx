import { useState } from 'react';
import type { Score } from '@/scopes/Home/NPS/wheel/NPSWheelConstants';
import { SNPSWheel } from '@/scopes/Home/NPS/wheel/SNPSWheel';
import { style, text } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SNPSWheel' };

const controls = { style: style(), noScoreLabel: text('No score label', 'Tap a rating above') };

function Wheel(props: Values<typeof controls>) {
  const [score, setScore] = useState<Score>(null);
  return <SNPSWheel {...props} score={score} onScoreUpdate={setScore} />;
}

export const Default = { name: 'default', ...story(controls, Wheel) };
