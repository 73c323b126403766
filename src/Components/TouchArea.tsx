import { View } from 'react-native';

/** The smallest area that a finger hits reliably. */
const FINGER = 48;

const beyond = (size: number) => Math.min(0, (size - FINGER) / 2);

/**
 * First child of a control that looks smaller than a finger: it takes the touches around the control
 * without moving its neighbours. `shift` moves it down, or up, away from a neighbour that stands close.
 */
export const TouchArea = ({ width = FINGER, height = FINGER, shift = 0 }) => (
  <View
    // Phones leave out a view that draws nothing, and its touches with it.
    collapsable={false}
    style={{
      position: 'absolute',
      left: beyond(width),
      right: beyond(width),
      top: beyond(height) + shift,
      bottom: beyond(height) - shift,
    }}
  />
);
