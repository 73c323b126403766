import { View } from 'react-native';
import { MUSIC_SERVICES_PAGE } from '../../Content/rudi360ra';
import { messages } from '../../Localization/messages';
import { openPage } from '../../Logics/SupportContents/deviceSupport';
import { Note, TouchText } from './parts';

export const MusicServicesNote = () => (
  <View>
    <Note>{messages.RA_07}</Note>
    <TouchText role="link" message={messages.RA_09} onPress={() => openPage(MUSIC_SERVICES_PAGE)} />
  </View>
);
