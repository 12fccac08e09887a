/**
 * Supplies the texts for locking the app with a PIN and unlocking administrator rights. Setting a
 * PIN takes two entries, so the lock titles and descriptions come in matching set and repeat
 * pairs. The alert is for a user who lacks the rights for an action and offers either to cancel or
 * to go to the settings.
 */
export default {
  settings: {
    kiosk: {
      title: 'с PIN-кодом',
    },
    pin: {
      entry: {
        error: 'Неправильный PIN-код. Пожалуйста, повторите.',
      },
      unlock: {
        title: 'Разблокировать права администратора',
        description: 'Введите PIN-код, чтобы разблокировать права администратора',
      },
      lock: {
        title: {
          set: 'Set PIN',
          repeat: 'Repeat PIN',
        },
        description: {
          set: 'Create a PIN that will be required to unlock the app again.',
          repeat: 'Re-enter your PIN.',
        },
      },
    },
    info: {
      description: 'В заблокированном режиме вы не можете настроить какие -либо устройства или группы.',
      header: 'Lock',
      activate: 'Activate',
    },
  },
  alert: {
    title: 'Недостаточно прав',
    description: 'Хотите получить права на разблокировку?',
    button: {
      cancel: 'Отмена',
      go_to_settings: 'Настройки',
    },
  },
};
