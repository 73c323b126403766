import { type ComponentType, createContext, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface DragListProps {
  rows: { key: string; content: ReactNode }[];
  scrolls: boolean;
  onMove: (from: number, to: number) => void;
}

type Part = ComponentType<{ style?: StyleProp<ViewStyle>; children: ReactNode }>;

/** What a long press lifts a row by. A plain view until the library has arrived, and outside a list. */
export const HandleContext = createContext<Part>(View);

/** Inside it, what drags at once. */
export const GripContext = createContext<Part>(View);
