/**
 * Japanese text for resetting a device, covering help, confirmation and command status. The help
 * gives a fixed order: switch the power off and on, wait at least three seconds after the device
 * appears in the list, then tap it, keeping a button pressed on battery devices so they stay
 * awake. The not_sent text asks for Bluetooth and another tap.
 */
export default {
  title: 'デバイスをリセット',
  help: {
    title: 'ヘルプ',
    description:
      'デバイスの電源を入れ直してください。リストに表示されてから3秒以上待ち、デバイスをタップします。電池式のデバイスは、いずれかのボタンを押し続けてスリープを防いでください。',
    button_title: '詳しく見る',
  },
  question: {
    title: '{{deviceName}}をリセットしますか？',
    text: 'デバイスはネットワークから外れ、すべての設定が消えます。',
  },
  sending: '{{deviceName}}にコマンドを送信しています...',
  not_sent: 'コマンドを送信できませんでした。Bluetoothをオンにして、もう一度デバイスをタップしてください。',
};
