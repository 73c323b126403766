import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AmbienceOffSvg,
  GuideIconsSvg,
  QuickHearThroughSvg,
  SpeechRecognitionSvg,
} from '../../../Icons';
import { VoiceAssistantUtils } from '../../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';

const DEFAULT_ICONS = {
  quick_hear_through: QuickHearThroughSvg,
  voice_recognition: SpeechRecognitionSvg,
  ambience_off: AmbienceOffSvg,
};

export function optionToImageName(option: VoiceAssistantOption): ReactElement {
  if (option === VoiceAssistantOption.DEFAULT) {
    const name = VoiceAssistantUtils.getDefaultOptionImageName();
    const Icon = name && DEFAULT_ICONS[name];
    return <View style={styles.box}>{Icon && <Icon />}</View>;
  }
  return (
    <View style={styles.box}>
      <GuideIconsSvg type={option === VoiceAssistantOption.AMA ? 'Alexa' : 'Google'} size={28} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
