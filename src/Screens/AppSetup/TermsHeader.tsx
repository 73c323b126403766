import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { NavigationTitleFontSize } from '../../Utils/Constants';

/** Looks like the header of the screens on which the same terms are read later. */
export const TermsHeader = ({ title }: { title: string }) => (
  <View style={[styles.ground, { paddingTop: useSafeAreaInsets().top }]}>
    <View style={styles.bar}>
      <Text style={styles.title}>{title}</Text>
    </View>
  </View>
);

const styles = EStyleSheetWrapper.create({
  ground: { backgroundColor: '$headerColor' },
  bar: { height: 44, justifyContent: 'center' },
  title: {
    fontSize: NavigationTitleFontSize,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '$textPrimary',
  },
});
