import { Image, View } from 'react-native';
import { LocalImages } from '../../Content/LocalImages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** Stands at the same place on the screens that wait for the user to connect something. */
export const CompanyLogo = () => (
  <View style={styles.box}>
    <Image source={LocalImages.company_logo} style={styles.logo} resizeMode="contain" />
  </View>
);

const styles = EStyleSheetWrapper.create({
  box: {
    width: 100,
    height: 100,
    marginTop: 60 + 15,
    marginBottom: 15,
    alignSelf: 'center',
    borderRadius: 20,
    elevation: 5,
    shadowColor: '#000',
    shadowOffset: { width: 0.5, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
  logo: { width: 100, height: 100, borderRadius: 20 },
});
