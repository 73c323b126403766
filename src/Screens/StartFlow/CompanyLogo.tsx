import { Image, View } from 'react-native';
import { lowShadow } from '../../Components/shadows';
import { useAppSize } from '../../Components/useAppSize';
import { white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { LocalImages } from '../../Utils/LocalImages';

/** Below this height, such as that of a phone turned on its side, the logo would push all else out. */
const NEEDED_HEIGHT = 450;

/** Stands at the same place on the screens that wait for the user to connect something. */
export function CompanyLogo() {
  if (useAppSize().height < NEEDED_HEIGHT) return <View style={styles.besideMenu} />;
  return (
    <View style={styles.box}>
      <Image source={LocalImages.company_logo} style={styles.logo} resizeMode="contain" />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  box: {
    width: 100,
    height: 100,
    marginTop: 60 + 15,
    marginBottom: 15,
    alignSelf: 'center',
    borderRadius: 20,
    // Android draws no shadow under a view without a ground.
    backgroundColor: white,
    ...lowShadow,
    shadowOpacity: 0.2,
  },
  logo: { width: 100, height: 100, borderRadius: 20 },
  besideMenu: { height: 56 },
});
