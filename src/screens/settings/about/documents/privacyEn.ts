import type { LegalDocument } from '../LegalDocument';

/** A sample: the maker puts its own policy here before the app is published. */
export const privacyEn: LegalDocument = {
  title: 'Privacy policy of the Linvo Mesh App',
  updated: 'Sample text, as of January 2026',
  info: 'Thank you for your interest in Orvanta. We follow the data protection laws, in particular the General Data Protection Regulation (GDPR). This document tells you how your data is processed when you use this app.',
  markdown: `## 1. Who is responsible
	Orvanta (sample company)
	1 Example Street, 12345 Exampletown
	Phone: +49 30 23125 000
	Fax: +49 30 23125 001
	Email: info@orvanta.example.com

## 2. Data protection officer
	You reach our data protection officer at the address above or by email: privacy@orvanta.example.com

## 3. What the app may access
	The app asks for these access rights:
	- **Bluetooth:** to connect to devices nearby.
	- **Location (Android only):** to find Bluetooth devices nearby.
	- **Storage:** to save and open network data and pictures.
	- **Camera:** for pictures of groups and scenes, and to add devices and networks by their QR code.

	The app processes no other personal data.

## 5. How long data is stored
	Your networks stay on your phone until you forget them or remove the app. Data of a Linvo Cloud account is deleted together with the account.

## 6. Your rights

### 6.1 Information
	You may ask us at any time which data about you we have stored, where it comes from and what it is used for.

### 6.2 Correction, deletion, restriction and objection
	You may have your data corrected or deleted, have its use restricted, or object to it. Write to privacy@orvanta.example.com. You may also complain to the supervisory authority for data protection.`,
};
