/*
 * Lets a person play the part of the internet around the app: cut the connection, have a service
 * ask for access, show a QR code and read the mails of the cloud. Links go to the phone through
 * phone.links.receive, whether they come from a service or from a mail. The list of mails follows
 * the cloud by subscription.
 */
import { useSyncExternalStore } from 'react';
import { accessLink, services } from '@/simulator/cloud/services';
import { newId } from '../../newId';
import { CodeButton } from '../phone/CodeButton';
import { useIsOn } from '../phone/useIsOn';
import { useSimulator } from '../SimulatorContext';
import { Toggle } from '../Toggle';
import styles from './CloudControls.module.css';

/**
 * By the kind of the mail, which also decides below whether there is a link to open: a recovery
 * mail shows just its code.
 */
const subjects = { verification: 'Verify your address', recovery: 'Your new password' } as const;

/** What the cloud sends its users, and the other services that ask them for access. */
export function CloudControls() {
  const simulator = useSimulator();
  const { cloud, phone } = simulator;
  const { internet, linvo } = cloud;
  // React compares the old and the new list by identity, so a mail that arrives or is used shows
  // up only if linvo.mails is then another array. The subscribe function is passed on its own and
  // has to work without its object.
  const mails = useSyncExternalStore(linvo.onChange, () => linvo.mails);
  // Each request for access gets a new id at the click, not while drawing. Mails are listed from
  // the last to the first, with the link as key, so no two of them may share one.
  return (
    <fieldset className={styles.controls}>
      <legend>Cloud</legend>
      <Toggle
        icon="ui/connectionWifiStrong"
        label="Internet"
        isOn={useIsOn(internet)}
        onChange={(isOn) => internet.turn(isOn)}
      />
      {services.map((service) => (
        <button
          key={service.id}
          type="button"
          className={styles.action}
          onClick={() => phone.links.receive(accessLink(service, service.redirectUris[0] ?? '', newId()))}
        >
          {service.title} asks for access
        </button>
      ))}
      <CodeButton
        className={styles.action}
        label="QR code of a prepared network"
        code={() => simulator.codeOfFlat}
        way="Choose “Leave” in the settings of the app, and add a network with “Scan QR code”."
      />
      {mails.length === 0 ? <p>Mails to new accounts arrive here.</p> : null}
      <ul aria-label="Mails">
        {mails.toReversed().map(({ to, kind, code, link, isUsed }) => (
          <li key={link} data-used={isUsed}>
            <span>
              <strong>{subjects[kind]}</strong>
              {to}
            </span>
            <output aria-label="Code">{code}</output>
            {kind === 'verification' ? (
              <button
                type="button"
                className={styles.action}
                disabled={isUsed}
                onClick={() => phone.links.receive(link)}
              >
                Open link on the phone
              </button>
            ) : null}
          </li>
        ))}
      </ul>
    </fieldset>
  );
}
