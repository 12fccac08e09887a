import type { LegalDocument } from '../LegalDocument';

/** A sample: the maker puts its own terms here before the app is published. */
export const legalEn: LegalDocument = {
  title: 'TERMS OF USE\nORVANTA LINVO MESH',
  updated: 'Sample text, last updated 01/01/2026',
  info: 'Please read these terms carefully.',
  markdown: `## Agreement to the terms
By using this app, you agree to these terms.

## Intellectual property
The app, its texts and its pictures belong to Orvanta.

## User representations
You confirm that you are allowed to use the devices in your network.

## User registration
The Linvo Cloud needs an account. Keep your password to yourself.

## Prohibited activities
Don't use the app to control devices of other people without their consent, and don't disturb its services.

## User contributions
What you write to us, such as feedback, stays yours.

## Contribution license
We may use your feedback to improve the app.

## Guidelines for reviews
Reviews should be honest and come from your own experience.

## Mobile application license

### Use license
You may install and use the app on devices that you own or control. You may not sell it or take it apart.

### Apple and Android devices
The terms of the app store from which you have the app apply as well.

## Submissions
Ideas that you send us are not confidential.

## Websites and content of others
The app may link to websites of others. We are not responsible for their content.

## App management
We may change the app, and limit its use to protect it.

## Privacy policy
The privacy policy in this app tells you how your data is processed.

## Term and termination
These terms apply as long as you use the app. You can delete your account at any time.

## Modifications and interruptions
We may change or interrupt online services, for example to maintain them.

## Governing law
These terms are governed by German law.

## Dispute resolution
We try to settle every dispute in talks before anybody goes to court.

## Corrections
The app may contain errors. We may correct them at any time.

## Disclaimer
The app is provided as it is. It does not replace the work of a qualified electrician.

## Indemnification
You stand in for damage that others suffer because you broke these terms.

## User data
You are responsible for backups of your networks.

## Electronic communications
You agree that we may contact you by email.

## Miscellaneous
If a part of these terms is invalid, the rest still applies.

## Contact us
Orvanta (sample company)
1 Example Street, 12345 Exampletown
Email: info@orvanta.example.com`,
};
