/**
 * Swedish texts offering to update the devices' connection settings for quicker, more reliable
 * responses.
 */
export default {
  title: 'Snabbare anslutning tillgänglig',
  hint: 'Uppdatera enheternas anslutningsinställningar så att de reagerar snabbare och mer tillförlitligt.',
  button: 'Optimera nätverket',
};
