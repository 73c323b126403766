import { StyleSheet, View } from 'react-native';
import { RadioButton, RadioButtonGroup, RadioRow } from '../../../Components/RadioButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { KeyAssignImages } from '../../../Utils/Constants';
import { LocalImages } from '../../../Utils/LocalImages';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useKeyAssignPattern } from '../../accessors/useKeyAssignPattern';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { choosePattern } from './choosePattern';
import { PatternPicture } from './PatternPicture';

export function KeyAssignV1Screen() {
  useScreenBase();
  return (
    <Page title={messages.FU_CU_04}>
      <KeyAssignViewV1 />
    </Page>
  );
}

function KeyAssignViewV1() {
  const { height } = useAppSize();
  const device = useConnectedDevice();
  const pattern = useKeyAssignPattern();
  const images = device?.modelInfo.supportFeatures.keyAssignImages;
  const picture = images?.[pattern - 1]?.[0];
  const titles = device ? messages.KeyAssign_Modes.slice(0, images?.length) : [];

  return (
    <ScrollPage>
      {picture && (
        <View style={[styles.area, { height: height / 2 }]}>
          <PatternPicture picture={picture} height="100%" />
        </View>
      )}
      <RadioButtonGroup id={pattern} onValueChange={choosePattern}>
        {titles.map((title, index) => (
          <RadioRow key={title} id={index + 1}>
            <SettingOptionCell
              title={title}
              image={LocalImages[KeyAssignImages[index] ?? '']}
              cellIconImageStyle={styles.letter}
              note={messages.KeyAssign_Description1[index]}
              actionElement={<RadioButton id={index + 1} />}
              hideBottomLine
            />
          </RadioRow>
        ))}
      </RadioButtonGroup>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: '#F0F3F3' },
  letter: { width: 28, height: 28, margin: 8 },
});
