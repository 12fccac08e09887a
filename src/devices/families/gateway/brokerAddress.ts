const LOGIN = /^(mqtts?:\/\/)([^\s/?#]*)@(?=[^\s/?#@])/;
/** A host, and a port unless it is the usual one. */
const ADDRESS = /^mqtts?:\/\/(?:\[[^\s\]]+\]|[^\s/?#:@[\]]+)(?::(\d+))?(?:[/?#]\S*)?$/;
const LAST_PORT = 65_535;

interface BrokerLogin {
  url: string;
  username?: string;
  password?: string;
}

/** An address may hold a name and a password, which don't belong where the address goes. */
export function splitBrokerAddress(address: string): BrokerLogin {
  const [, scheme = '', login = ''] = LOGIN.exec(address) ?? [];
  const url = address.replace(LOGIN, scheme);
  if (!login) return { url };
  const [username = '', ...password] = login.split(':');
  return {
    url,
    username: decode(username),
    ...(password.length > 0 && { password: decode(password.join(':')) }),
  };
}

export function isBrokerAddress(address: string): boolean {
  const found = ADDRESS.exec(address);
  const port = Number(found?.[1] ?? 1);
  return found !== null && port > 0 && port <= LAST_PORT;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    // A percent sign that stands for itself.
    return text;
  }
}
