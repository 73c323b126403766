import type { ReactElement } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { FittingText } from '../../Components/FittingText';
import { OpenInNewSvg, VArrowSvg } from '../../Icons';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** Unfolds here, leads to another screen, or leaves the app. */
const signs = {
  down: () => <VArrowSvg rotate={0} />,
  right: () => <VArrowSvg rotate={270} />,
  browser: () => <OpenInNewSvg />,
} satisfies Record<string, () => ReactElement>;

interface Props {
  title: string;
  leads: keyof typeof signs;
  onPress: () => void;
}

export const OutlinedRow = ({ title, leads, onPress }: Props) => (
  <PressableOpacity style={styles.row} onPress={onPress}>
    <FittingText style={styles.title}>{title}</FittingText>
    <View style={styles.sign}>{signs[leads]()}</View>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  row: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    marginHorizontal: 32,
    // Room for the sign, and as much on the other side to keep the title in the middle.
    paddingHorizontal: 42,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$textSecondary',
  },
  title: { alignSelf: 'stretch', fontSize: 14, textAlign: 'center', color: '$textPrimary' },
  sign: { position: 'absolute', right: 16 },
});
