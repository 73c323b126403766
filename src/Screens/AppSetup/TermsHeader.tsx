import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { NavigationTitleFontSize } from '../../Utils/Constants';

/** Looks like the header of the screens on which the same terms are read later. */
export const TermsHeader = ({ title }: { title: string }) => (
  <View style={[styles.bar, { paddingTop: useSafeAreaInsets().top }]}>
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: { backgroundColor: '$headerColor' },
  title: {
    fontSize: NavigationTitleFontSize,
    lineHeight: 44,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '$textPrimary',
  },
});
