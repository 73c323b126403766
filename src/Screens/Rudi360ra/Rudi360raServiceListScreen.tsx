import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { SelectTextButton } from '../../Components/Buttons/SelectTextButton';
import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { useAppSize } from '../../Components/useAppSize';
import { language, messages } from '../../Localization/messages';
import type { MusicAppUiInfo } from '../../Logics/Rudi360ra/musicApps';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { Page } from '../Base/Page';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { use360raMusicApp } from './hooks/use360raMusicApp';
import { MusicServicesNote } from './MusicServicesNote';
import { AppIcon, Body, Heading, Note, TITLE } from './parts';
import { ServiceOptimizeDialog } from './ServiceOptimizeDialog';

interface SectionProps {
  title: string;
  note?: string;
  apps: readonly MusicAppUiInfo[];
  buttonTitle: string;
  onPress: (key: string) => void;
}

function Section({ title, note, apps, buttonTitle, onPress }: SectionProps) {
  const isTight = useAppSize().width < 330 && (language === 'ru' || language === 'es');
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {note ? <Note>{note}</Note> : null}
      {apps.map(({ key, name, iconUri }) => (
        <View key={key} role="group" aria-label={name} style={styles.row}>
          <AppIcon uri={iconUri} size={isTight ? 30 : 40} />
          <Text style={styles.name}>{name}</Text>
          <SelectTextButton
            title={buttonTitle}
            bodyStyle={styles.button}
            titleStyle={isTight && styles.small}
            onPress={() => onPress(key)}
          />
        </View>
      ))}
    </View>
  );
}

/** The music apps of the user's country: those still to be optimised, and those that are. */
export function Rudi360raServiceListScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const navigation = useNavigation();
  const { isDeviceGuide } = useScreenParams('Rudi360raServiceList');
  const { notOptimizedApps, notInstalledApps, optimizedApps, isLoading } = use360raMusicApp();
  const [dialog, setDialog] = useState({ visible: false, serviceKey: '', isOptimizedApp: false });
  const wasTapped = useRef(false);
  const openApps = [...notOptimizedApps, ...notInstalledApps];
  const hasOptimized = optimizedApps.length > 0;

  useLoadingOverlayWhile(isLoading);

  // The lists reload when the user is back from the music app; one app is enough for the onboarding.
  useEffect(() => {
    if (isLoading || !isDeviceGuide || !wasTapped.current) return;
    wasTapped.current = false;
    if (hasOptimized) goBackSafe(navigation);
  }, [isLoading, hasOptimized, isDeviceGuide, navigation]);

  const openDialog = (isOptimizedApp: boolean) => (serviceKey: string) => {
    wasTapped.current = true;
    setDialog({ visible: true, serviceKey, isOptimizedApp });
  };

  return (
    <Page title={TITLE}>
      <ScrollPage>
        <View style={styles.introduction}>
          <Heading>{messages.RA_12}</Heading>
          <Body>{messages.RA_60}</Body>
          <MusicServicesNote />
        </View>
        {openApps.length > 0 && (
          <Section
            title={messages.RA_61_01}
            apps={openApps}
            buttonTitle={messages.RA_62_01}
            onPress={openDialog(false)}
          />
        )}
        {hasOptimized && (
          <>
            <Divider />
            <Section
              title={messages.RA_61_02}
              note={messages.RA_63}
              apps={optimizedApps}
              buttonTitle={messages.RA_62_02}
              onPress={openDialog(true)}
            />
          </>
        )}
      </ScrollPage>
      <ServiceOptimizeDialog
        {...dialog}
        dismissDialog={() => setDialog((shown) => ({ ...shown, visible: false }))}
      />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  introduction: { gap: 12, paddingTop: 24, paddingHorizontal: 20 },
  section: { gap: 4, paddingVertical: 16, paddingHorizontal: 20 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: '$textPrimary' },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontSize: 15, color: '$textPrimary' },
  button: { minWidth: 104, maxWidth: '52%' },
  small: { fontSize: 10 },
});
