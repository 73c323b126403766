import { useEffect, useState } from 'react';
import { SelectTextButton } from '../../../Components/Buttons/SelectTextButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { removeFileIfExist } from '../../../Logics/AppService/fileUtils';
import { IS_360RA_CERTIFIED_ANDROID } from '../../../Logics/Rudi360ra/certifiedAndroid';
import { RUDI_360RA_DIR_PATH } from '../../../Logics/Rudi360ra/locations';
import { Rudi360raInfo } from '../../../Logics/Rudi360ra/Rudi360raInfo';
import { logDebugError } from '../../../Utils/log';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { Block, Row } from '../parts';
import {
  TestViewForCertifiedAndroid,
  TestViewForHrtf,
  TestViewForIsEnabled,
  TestViewForMusicApp,
  TestViewForOptimize,
} from './testViews';

/** For one drawing the panels are gone, so that each accessor begins anew. */
function useReload() {
  const [isReloading, setReloading] = useState(false);
  useEffect(() => {
    if (isReloading) setReloading(false);
  }, [isReloading]);
  return { isReloading, reload: () => setReloading(true) };
}

function clearAppData(): void {
  Rudi360raInfo.instance.clearData().catch(logDebugError);
  removeFileIfExist(RUDI_360RA_DIR_PATH).catch(logDebugError);
}

export function Rudi360raHooksSampleScreen() {
  useScreenBase();
  const { isReloading, reload } = useReload();
  return (
    <Page title="Rudi360raHooksSample">
      {!isReloading && (
        <>
          <Block>
            <Row>
              <SelectTextButton type="positive" title="clearAppData" onPress={clearAppData} />
              <SelectTextButton type="positive" title="reload" onPress={reload} />
            </Row>
          </Block>
          <ScrollPage>
            <TestViewForIsEnabled />
            <TestViewForMusicApp />
            <TestViewForHrtf />
            <TestViewForOptimize />
            {IS_360RA_CERTIFIED_ANDROID && <TestViewForCertifiedAndroid />}
          </ScrollPage>
        </>
      )}
    </Page>
  );
}
