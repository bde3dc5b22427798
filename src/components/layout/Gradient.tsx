import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

/** A view filled with `colors`, from its top to its bottom unless `start` and `end` say otherwise. */
export const Gradient = (gradient: LinearGradientProps) => <LinearGradient {...gradient} />;
