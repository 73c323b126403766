/*
 * Fills the phone's screen with a page for the link that was opened. The hearing-profile address
 * has a page of its own; for other links the app is looked up in the phone's state, and some apps
 * add a step of their own. The return button and the assistant's set-up both end in
 * phone.foreground().
 */
import { HEARING_PROFILE_PAGE } from '../modules/rudi360raModule';
import { ALEXA, appFor, GOOGLE_ASSISTANT, MUSIC_APPS } from '../phone/otherApps';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { HearingProfilePage, MusicAppStart } from './Rudi360raPages';
import { useSimulatedPhone } from './useSimulatedPhone';

interface Props {
  phone: SimulatedPhone;
  link: string;
}

/** Stands in for the app that a link has opened. */
export default function OtherAppPage({ phone, link }: Props) {
  useSimulatedPhone(phone);
  if (link === HEARING_PROFILE_PAGE) return <HearingProfilePage phone={phone} />;
  // The lookup may find no app. The page then still shows the link and the way back.
  const app = appFor(phone.state, link);
  return (
    <div className="settings" role="dialog" aria-label={app?.name}>
      <button type="button" className="return" onClick={() => phone.foreground()}>
        ‹ Norvek
      </button>
      <h1>{app?.name}</h1>
      {app && MUSIC_APPS.includes(app) && <MusicAppStart phone={phone} link={link} />}
      <p>
        <small style={{ overflowWrap: 'anywhere' }}>{link}</small>
      </p>
      {app === ALEXA && <p>Here the user adds the earbuds to Alexa.</p>}
      {app === GOOGLE_ASSISTANT && <AssistantSetUp phone={phone} />}
    </div>
  );
}

/** It is this app, not ours, that hands the device's key to the assistant. */
function AssistantSetUp({ phone }: { phone: SimulatedPhone }) {
  const device = phone.linkedDevices().at(-1);
  if (!device) return <p>No earbuds are linked.</p>;
  // The defaults fill in only what is absent. Finishing keeps these two values and sets the third
  // to 1, so a stored [2, 3, 0] becomes [2, 3, 1].
  const [bud = 1, keyType = 1] = device.state.keys.assistant;
  const finish = () => {
    device.change({ keys: { assistant: [bud, keyType, 1] } });
    phone.foreground();
  };
  return (
    <button type="button" className="field" onClick={finish}>
      Finish the set-up
      <small>{device.state.name}</small>
    </button>
  );
}
