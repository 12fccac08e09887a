/**
 * Supplies the German texts for creating, saving and deleting scenes on the devices that take
 * part. Saving runs through step_1 to step_3, whereas removal has the single step_deleting. The
 * creating, updating and deleting groups share one shape of title, success_subtitle and
 * unfinished, so the same screen logic can serve them; success.title is common to them. The
 * unfinished texts describe devices that have not caught up yet, matching the unreachable hint
 * that the app keeps trying. The subtitle puts the count last, so "Geräte: 1" needs no singular
 * form.
 */
export default {
  subtitle: 'Geräte: {{deviceCount}}',
  management: {
    create: 'Szene erstellen',
    name_placeholder: 'Name der Szene',
    settings_name: 'Geräte einstellen',
    loading: {
      step_1: 'Szene wird vorbereitet',
      step_2: 'Szene wird auf ihren Geräten gespeichert',
      step_3: 'Szene wird abgeschlossen',
      step_deleting: 'Szene wird von ihren Geräten entfernt',
      success: {
        title: 'Geschafft!',
      },
      abort_alert: {
        title: 'Bitte warten',
        description:
          'Die App aktualisiert noch Ihre Geräte. Warten Sie, bis das erledigt ist, und lassen Sie die App geöffnet.',
      },
      unreachable: {
        no_connection: 'Geräte nicht erreichbar',
        info: 'Einige Geräte antworten nicht. Prüfen Sie, ob sie Strom haben, und gehen Sie in ihre Nähe. Die App versucht es weiter.',
      },
      creating: {
        title: 'Szene wird erstellt',
        success_subtitle: 'Die Szene ist einsatzbereit',
        unfinished: 'Noch nicht auf allen Geräten gespeichert',
      },
      updating: {
        title: 'Szene wird gespeichert',
        success_subtitle: 'Die Szene wurde gespeichert',
        unfinished: 'Änderungen noch nicht auf allen Geräten gespeichert',
      },
      deleting: {
        title: 'Szene wird gelöscht',
        success_subtitle: 'Die Szene wurde gelöscht',
        unfinished: 'Noch nicht von allen Geräten entfernt',
      },
    },
    device: {
      limit: 'Grenze für Szenen erreicht',
    },
    task: {
      adding: 'Speichern auf {{deviceName}}',
      deleting: 'Entfernen von {{deviceName}}',
    },
  },
};
