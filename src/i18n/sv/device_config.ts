/**
 * Contains the Swedish text for setting up a device, from the progress steps to success, removal
 * and waking a sleeping one. The loading steps are numbered in the order they are read, with the
 * optional mark kept apart so it can go beside a step. A switch can be added by QR code or by
 * learning its signal, and each of the two autocommission buttons leads to the other way. The
 * wakeup texts share a title that needs deviceName, but the body depends on the kind: hold a
 * button, or move a hand before the furniture sensor. removal.text lists names after a colon, so
 * it reads correctly for one or several.
 */
export default {
  storage: 'Minne',
  after_setup_quick_group: {
    title: 'Ansluta den direkt?',
    description: 'Välj enheterna som din nya brytare ska styra. Appen samlar dem i en grupp åt dig.',
    hint: 'Du kan ändra det här när som helst på brytarens sida.',
    skip_button: 'Inte nu',
    start_button: 'Välj enheter',
  },
  heading: {
    ports: 'Portar',
    sensors: 'Sensorer',
    enocean: 'EnOcean',
    sensors_empty: 'Inga sensorer',
  },
  enocean: {
    qr_description: 'Skanna QR-koden på brytarens baksida',
    detail: {
      device_id_title: 'Enhets-ID',
      unlink_button: 'Koppla bort brytaren',
      title: 'EnOcean-brytare',
    },
    autocommission: {
      description: 'Följ stegen på bilden. Brytaren är klar så snart enheten har tagit emot dess signal.',
      wait_label: 'Väntar på brytaren...',
      button: {
        autocommission_instead: 'Använd inlärning i stället',
        qr_instead: 'Skanna QR-koden i stället',
      },
    },
    pairing: {
      title: 'EnOcean-brytare',
      subtitle: 'Låter dig lägga till en EnOcean-brytare till den här enheten',
    },
    limit: {
      title: 'EnOcean är inte tillgängligt',
      description:
        'Portarna tar upp för mycket minne för att en EnOcean-brytare ska få plats. Använd färre portar för att göra plats.',
    },
  },
  loading: {
    title: 'Konfigurerar enheten',
    step_1: 'Ansluter till enheten',
    step_2: 'Konfigurerar enheten',
    step_3: 'Hämtar enhetsinformation',
    step_4: 'Slutför konfigurationen',
    optional: 'Valfritt',
  },
  success: {
    title: 'Uppdrag slutfört!',
    description: 'Enheten är redo att användas i ditt nätverk',
  },
  removal: {
    title: 'Ta bort från nätverket?',
    text: 'Det här tas bort från ditt nätverk, dess grupper och scener: {{names}}',
  },
  wakeup: {
    title: 'Väck {{deviceName}}',
    remote: 'Håll valfri knapp på fjärrkontrollen intryckt tills den är ansluten.',
    wallswitch: 'Håll valfri knapp på brytaren intryckt tills den är ansluten.',
    furnitureSwitch: 'Håll valfri knapp på möbelbrytaren intryckt tills den är ansluten.',
    furnitureSensor: 'Rör handen framför möbelsensorn tills den är ansluten.',
  },
  sensor_port: {
    enable: 'Sensorport',
    info: 'Sätt på den om en sensor är inkopplad',
  },
};
