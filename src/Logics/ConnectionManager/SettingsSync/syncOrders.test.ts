import { connectAnew, settleIn, synchronise } from '../../../../simulator/testing/connection';
import { phone, wait } from '../../../../simulator/testing/phone';
import { requestsSent } from '../../../../simulator/testing/requests';

const READ_BANK = '0x029A 0x029B 0x029B';

/** All that each device is sent when it connects a second time. */
const ASKED: Record<string, string> = {
  LUN6: `115/13 112/38 115/1 112/0 112/5 112/43 112/20 112/6 113/1 113/15 112/9 112/45 112/45
    112/11 112/13 112/15 112/3 112/47 112/17 112/29 115/2 115/3 115/3 115/12 112/30 112/30 116/3
    112/49 114/1 114/5 114/8 114/3 114/6 114/9 114/7 112/40 112/1 112/34 112/35 112/36`,
  LUN7: `115/12 112/0 112/29 115/0 112/1 113/11 113/0 113/17 113/9 112/48 112/5 112/59 112/50 112/50
    112/56 116/0 116/3 112/3 112/13 112/34 112/34 115/1 115/2 115/2 115/11 112/61 115/14 115/20
    112/38 112/6 113/13 112/11 112/9 112/7 112/40 114/2 getEqParams 114/0 112/31 112/25 112/26 112/27`,
  ORB6: `getBudBatteryInfo getFwVersionV1 getProductSettings getTalkThroughState getListeningMode getAptVolume
    getAmbienceModeCycle getKeyAssignSettings getKeyAssignSettings getKeyAssignSettings
    getKeyAssignSettings getDeviceName getPairedDeviceList getPairedDeviceInfo getPairedDeviceInfo
    getAppBdAddress getDspConfigImage getEqState getEqParams getEqNickname
    getBudsTimerParameters getBudsTimerParameters
    getPlayingMediaState getPlayingMediaTitle getPlayingMediaAlbum getPlayingMediaArtist`,
  WDN1: `getBudBatteryInfo getAppUiVersion getBudBatteryInfo getNumberOfAppConnections getCodecMode
    getStreamingCodec getVolumeStep getVolumeLevel getDeviceName getLowLatencyMode
    getPairedDeviceList getPairedDeviceInfo getPairedDeviceInfo getAppBdAddress getEqState
    getEqParams getEqNickname getPlayingMediaState getPlayingMediaTitle getPlayingMediaAlbum
    getPlayingMediaArtist`,
  DAR6: `v32 v40 0x0304 v21 0x028A v23 v28 v37 v12 v46 v47 v49 v52 v39 v71 v67 v69 0x0294
    ${`${READ_BANK} `.repeat(5)}${`${READ_BANK} v62 `.repeat(2)}v78`,
};

test.each(Object.keys(ASKED))('%s is sent exactly the commands of its order', async (code) => {
  await connectAnew(code);
  phone.unlink(code);
  await settleIn('NO_A2DP_CONNECTION');
  phone.calls.length = 0;
  await synchronise(code);
  await wait(1000);
  expect(requestsSent()).toEqual(ASKED[code]?.split(/\s+/));
});
