/**
 * Supplies the Romanian texts for naming a scene and storing it in devices. Creating, updating and
 * deleting each have a title, a success line and an unfinished line, while the success heading and
 * the abort warning are shared. Deletion has its own step text because it removes data from
 * devices instead of saving it. The unreachable text says the app keeps trying, so it describes a
 * wait and not a final failure. Task lines name the device being handled.
 */
export default {
  subtitle: 'Dispozitive: {{deviceCount}}',
  management: {
    create: 'Creează scenă',
    name_placeholder: 'Numele scenei',
    settings_name: 'Reglează dispozitivele',
    loading: {
      step_1: 'Pregătirea scenei',
      step_2: 'Salvarea scenei în dispozitive',
      step_3: 'Încheierea scenei',
      step_deleting: 'Ștergerea scenei din dispozitive',
      success: {
        title: 'Gata!',
      },
      abort_alert: {
        title: 'Te rugăm să aștepți',
        description:
          'Aplicația încă îți actualizează dispozitivele. Așteaptă până se termină și ține-o deschisă.',
      },
      unreachable: {
        no_connection: 'Dispozitive indisponibile',
        info: 'Unele dispozitive nu răspund. Verifică dacă sunt alimentate și apropie-te. Aplicația încearcă în continuare.',
      },
      creating: {
        title: 'Se creează scena',
        success_subtitle: 'Scena este gata de folosit',
        unfinished: 'Încă nesalvată în toate dispozitivele',
      },
      updating: {
        title: 'Se salvează scena',
        success_subtitle: 'Scena a fost salvată',
        unfinished: 'Modificările nu sunt încă în toate dispozitivele',
      },
      deleting: {
        title: 'Se șterge scena',
        success_subtitle: 'Scena a fost ștearsă',
        unfinished: 'Încă neștearsă din toate dispozitivele',
      },
    },
    device: {
      limit: 'Limita de scene este atinsă',
    },
    task: {
      adding: 'Se salvează: {{deviceName}}',
      deleting: 'Se șterge din {{deviceName}}',
    },
  },
};
