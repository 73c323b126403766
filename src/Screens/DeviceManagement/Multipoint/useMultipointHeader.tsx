import { useLayoutEffect } from 'react';
import { HeaderBackButton } from '../../../Components/Header/BackButton';
import { DotsButton } from '../../../Components/Header/DotsButton';
import { HeaderTextButton } from '../../../Components/Header/HeaderTextButton';
import { testId } from '../../../Components/testId';
import { messages, useLanguage } from '../../../Localization/messages';
import { MultipointUtils } from '../../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { useNavigation } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';

function HeaderRightButton({ isEditing, onPress }: { isEditing: boolean; onPress: () => void }) {
  useLanguage();
  const device = useConnectedDevice();
  if (!device) return null;
  if (MultipointUtils.isSupportState(device) && !isEditing) return <DotsButton onPress={onPress} />;
  return (
    <HeaderTextButton
      title={isEditing ? messages.OP_27 : messages.BU_31}
      onPress={onPress}
      testId={testId.multipointManagementEditMode}
    />
  );
}

export function useMultipointHeader(isEditing: boolean, onPress: () => void): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (isEditing ? null : <HeaderBackButton />),
      headerRight: () => <HeaderRightButton isEditing={isEditing} onPress={onPress} />,
    });
  }, [navigation, isEditing, onPress]);
}
