/**
 * Supplies the English store listing: long and short description, release notes and picture
 * captions. The long description is a template literal, so blank lines, capital headings and
 * dashes reach the reader exactly as typed, and indenting the source would indent the listing. The
 * release notes send readers to "Version history" by its label in the app, so renaming that entry
 * means editing this text too. Captions img1 to img8 are tied to pictures by number alone;
 * reordering the pictures without moving the texts would pair them wrongly.
 */
export default {
  description: `Orvanta Linvo Mesh brings your lights, furniture and switches together in one app.

CONTROL EVERYTHING WITH ONE TAP
- Turn lights on and off, dim them, and choose their white tone and color
- Control whole rooms and groups at once
- Save your favorite moods as scenes
- Let schedules turn your devices on and off

SET UP YOUR HOME IN MINUTES
- Add devices step by step, without any tools
- Choose what your wall switches, remotes and sensors control
- Share your network with your family

RELIABLE AND SECURE
- Works over Bluetooth Mesh, without internet or cloud
- All messages are encrypted
- Lock the app with a PIN to protect your network from changes

MORE WITH THE GATEWAY
Connect your network to the Linvo Cloud with the Linvo Mesh Gateway, and control your devices by voice with Amazon Alexa.

To use this app, you need devices by ORVANTA or by one of our partners.`,
  description_short: 'Control lights, furniture and switches with one app',
  release_notes:
    'Hello!\nThank you for using Orvanta Linvo Mesh. This version makes the app faster and more reliable.\nEverything that is new is listed under "Version history" in the app.',
  images: {
    img1: 'Control your home with one tap',
    img2: 'The right mood for every moment',
    img3: 'All your rooms at a glance',
    img4: 'Colors and white tones as you like them',
    img5: 'Schedules do the work for you',
    img6: 'Add devices step by step',
    img7: 'Switches and sensors that do what you want',
    img8: 'Control by voice with Amazon Alexa',
  },
} as const;
