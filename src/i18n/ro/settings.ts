/**
 * Supplies the Romanian texts for the settings screen: menu entries, operating modes, theme, level
 * of device detail and light presets. Switching modes has one confirm label but a separate
 * question for each target, because setup mode is described as meant for professionals while
 * control mode can be left at any time. Saving a preset writes it to the devices, so its progress
 * texts include an abort warning and an unreachable notice. That notice says the app keeps trying,
 * so it suits a pending save and not one that was given up. The theme names are feminine to agree
 * with "Temă".
 */
export default {
  lock: 'Blochează',
  share: 'Partajează',
  disconnect: 'Părăsește',
  about_title: 'Despre aplicație',
  unlock: 'Deblochează',
  connect: 'Conectează',
  section: {
    about: 'Despre',
  },
  item: {
    rooms: 'Camere',
    expert: 'Setări pentru experți',
    about: 'Despre',
    demo: 'Mod demo',
    debug: 'Jurnale de depanare',
    network: 'Rețea',
    terms: 'Termeni de utilizare',
    feedback: 'Feedback',
    privacy: 'Confidențialitate',
    help: 'Ajutor și manual de utilizare',
    power_settings: 'După o pană de curent',
    firmware_updates: 'Actualizări firmware',
    add_device: 'Adaugă dispozitiv',
    whats_new: 'Ce este nou?',
    version: 'Versiune',
    theme: 'Temă',
    network_settings: 'Setări rețea',
    appearance: 'Aspect',
  },
  mode: {
    control: 'Mod control',
    setup: 'Mod configurare',
    locked: 'Mod blocat',
    switch: {
      confirm: 'Schimbă',
      to: {
        setup: {
          title: 'Treci în modul configurare?',
          description:
            'Modul configurare este pentru profesioniști. Acolo se adaugă și se configurează dispozitivele.',
        },
        control: {
          title: 'Treci în modul control?',
          description: 'Te poți întoarce oricând în modul configurare.',
        },
      },
    },
  },
  theme: {
    system: 'Ca în telefon',
    light: 'Luminoasă',
    dark: 'Întunecată',
  },
  appearance: {
    device_details: {
      title: 'Detalii despre dispozitive',
      default: 'Standard',
      extended: 'Extinse',
    },
  },
  presets: {
    title: 'Presetări',
    description: 'Editează presetările acestei rețele',
    light_settings: {
      title: 'Setări de lumină',
      brightness: 'Luminozitate',
      temperature: 'Temperatura culorii',
      color: 'Culoare',
      save: 'Salvează în toate dispozitivele',
    },
    progress: {
      success: {
        title: 'Gata!',
        subtitle: 'Presetarea a fost salvată',
      },
      abort_alert: {
        title: 'Te rugăm să aștepți',
        description:
          'Presetarea încă se salvează în dispozitivele tale. Așteaptă până se termină și ține aplicația deschisă.',
      },
      unreachable: {
        no_connection: 'Dispozitive indisponibile',
        info: 'Unele dispozitive nu răspund. Verifică dacă sunt alimentate și apropie-te. Aplicația încearcă în continuare.',
      },
      updating: {
        title: 'Se salvează presetarea',
      },
    },
  },
};
