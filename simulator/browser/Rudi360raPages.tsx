/** What other apps do for 360 Reality Audio. */
import { useEffect, useState } from 'react';
import { md5Of } from '../phone/md5Of';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

/**
 * Gives the parameters of the innermost link, looking one level deep. The get call has already
 * decoded the nested link, so it can be parsed as it stands. Both links must be absolute, since
 * new URL throws on anything else.
 */
function queryOf(link: string): URLSearchParams {
  const { searchParams } = new URL(link);
  // A tracking link carries the app's own link as a parameter.
  const inner = searchParams.get('deep_link');
  return inner ? new URL(inner).searchParams : searchParams;
}

function Fetched({ phone, title, url }: { phone: SimulatedPhone; title: string; url: string }) {
  const [result, setResult] = useState('Fetching…');
  // An answer with a status other than 200 shows that status, while a rejected exchange shows as
  // no answer. The effect depends on phone and url alone, so setting the result does not fetch
  // again.
  useEffect(() => {
    phone.facilities.internet.exchange({ method: 'GET', url, headers: {} }).then(
      ({ status, bytes }) =>
        setResult(
          status === 200 ? `${bytes.length} bytes, MD5 ${md5Of(bytes)}` : `Status ${status}`,
        ),
      () => setResult('No answer'),
    );
  }, [phone, url]);
  return (
    <>
      <h2>{title}</h2>
      <p style={{ overflowWrap: 'anywhere' }}>
        {result}
        <br />
        <small>{url}</small>
      </p>
    </>
  );
}

/** A music app reads the link that started it, and fetches the two files that it names. */
export function MusicAppStart({ phone, link }: { phone: SimulatedPhone; link: string }) {
  // A parameter that the link lacks is null here, and React leaves its place in the sentence
  // blank.
  const query = queryOf(link);
  return (
    <>
      <p>
        {query.get('app')} ({query.get('vendor')}) has sent a hearing profile for {query.get('dev')}
        , a device of the type {query.get('devtype')}.
      </p>
      <Fetched phone={phone} title="Hearing profile" url={query.get('hrtf') ?? ''} />
      <Fetched phone={phone} title="Device parameters" url={query.get('cp') ?? ''} />
      <h2>Link</h2>
    </>
  );
}

export function HearingProfilePage({ phone }: { phone: SimulatedPhone }) {
  // The count goes up before the app returns to the front, so the new profile is in the state by
  // then. Cancel returns with the count unchanged.
  const finish = () => {
    phone.set({ hearingProfiles: phone.state.hearingProfiles + 1 });
    phone.foreground();
  };
  return (
    <div className="settings" role="dialog" aria-label="Hearing profile">
      <h1>Hearing profile</h1>
      <p>Here the phone itself photographs your ears and keeps the result.</p>
      <button type="button" className="field" onClick={finish}>
        Finish
      </button>
      <button type="button" className="field" onClick={() => phone.foreground()}>
        Cancel
      </button>
    </div>
  );
}
