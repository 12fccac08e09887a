import { Effect, Option } from 'effect';
import { action, actionBound, computed, makeObservable, observable, runInAction } from 'mobx';
import isEmail from 'validator/lib/isEmail';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { linkingService } from '@/core/services/LinkingService';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { CloudActivities, type CloudActivity } from './CloudActivities';
import { CloudNetwork } from './CloudNetwork';
import { CloudNetworkError, CloudNotFoundError, CloudUnknownError } from './client/errors';
import type { UserInfo } from './client/LinvoMeshCloudAuth';
import type { LinvoMeshCloudClient } from './client/LinvoMeshCloudClient';
import type { GatewayData, LinkedOAuthClient, NetworkInfo } from './client/records';
import { isAlexaClient } from './isAlexaClient';
import { makeLinkingState, readLinkingState } from './linkingState';

interface CloudStoreContext {
  env: Env;
  networkStore: NetworkStore;
  linkingService: Pick<typeof linkingService, 'canOpenURL' | 'openURL'>;
  meshCloudService: LinvoMeshCloudClient;
}

const PASSWORD_LENGTH = 8;
const UNAUTHORIZED = 401;

const logger = new Logger('store:cloud');

/**
 * The account in the cloud and what it holds. What talks to the cloud is a program, to be run with `runPromiseExit`
 * or `runPromiseSafe`; its failures have a `_tag`. When the cloud has ended the session, `isLoggedIn` is off by the
 * time the program fails.
 */
export class CloudStore {
  isLoggedIn = false;
  /** Of the account that is, or was, logged in. */
  loggedInEmail = '';
  isVerified = false;
  /** What somebody types to log in or to register. `onClearInputs` ends the life of both. */
  email: string;
  password: string;
  /** By their ids in the cloud. */
  readonly networks = observable.map<string, CloudNetwork>([], { deep: false });
  readonly linkedClients = observable.map<string, LinkedOAuthClient>([], { deep: false });
  /** How the last attempt to link the voice assistant ended. */
  linkingResult: boolean | null = null;
  private readonly activities = new CloudActivities();
  /** Another one after each login and logout, so that late answers for the former aren't taken for its own. */
  private account = {};

  constructor(readonly ctx: CloudStoreContext) {
    const { isDev, cloudDevUserName, cloudDevPassword } = ctx.env;
    this.email = isDev ? cloudDevUserName : '';
    this.password = isDev ? cloudDevPassword : '';
    makeObservable<
      CloudStore,
      'setUser' | 'setNetworks' | 'upsertNetwork' | 'setLinkedClients' | 'setLinkingResult' | 'leaveAccount'
    >(this, {
      isLoggedIn: observable,
      loggedInEmail: observable,
      isVerified: observable,
      email: observable,
      password: observable,
      linkingResult: observable,
      isValidEmail: computed,
      isValidPassword: computed,
      isAlexaLinked: computed,
      networkList: computed,
      clientsList: computed,
      onChangeEmail: actionBound,
      onChangePassword: actionBound,
      onClearInputs: actionBound,
      resetState: action,
      setUser: action,
      setNetworks: action,
      upsertNetwork: action,
      setLinkedClients: action,
      setLinkingResult: action,
      leaveAccount: action,
    });
  }

  get isProcessingLogin(): boolean {
    return this.activities.isRunning('login');
  }

  get isProcessingRegistration(): boolean {
    return this.activities.isRunning('registration');
  }

  get isVerifyingAccount(): boolean {
    return this.activities.isRunning('verification');
  }

  get isUpdatingPassword(): boolean {
    return this.activities.isRunning('password');
  }

  get isFetchingUserInfo(): boolean {
    return this.activities.isRunning('user');
  }

  get isFetchingNetworks(): boolean {
    return this.activities.isRunning('networks');
  }

  get isUploadingNetwork(): boolean {
    return this.activities.isRunning('upload');
  }

  get isFetchingClients(): boolean {
    return this.activities.isRunning('clients');
  }

  get isLinkingAccount(): boolean {
    return this.activities.isRunning('linking');
  }

  get isValidEmail(): boolean {
    return isEmail(this.email);
  }

  get showInvalidEmailError(): boolean {
    return this.email !== '' && !this.isValidEmail;
  }

  get isValidPassword(): boolean {
    return this.password.length >= PASSWORD_LENGTH;
  }

  get showInvalidPasswordError(): boolean {
    return this.password !== '' && !this.isValidPassword;
  }

  get networkList(): CloudNetwork[] {
    return [...this.networks.values()];
  }

  get clientsList(): LinkedOAuthClient[] {
    return [...this.linkedClients.values()];
  }

  get isAlexaLinked(): boolean {
    return this.clientsList.some((client) => isAlexaClient(client, this.ctx.env));
  }

  onChangeEmail(email: string): void {
    this.email = email;
  }

  onChangePassword(password: string): void {
    this.password = password;
  }

  onClearInputs(): void {
    this.email = '';
    this.password = '';
  }

  /** Finds out whether somebody is still logged in. Never fails. */
  initStore() {
    return Effect.gen({ self: this }, function* () {
      yield* this.onGetUserInfo();
      if (this.isLoggedIn) yield* this.loadLists();
    }).pipe(
      Effect.catch((error) => Effect.sync(() => logger.error('error while initializing store', error))),
    );
  }

  /** Never fails. Without a connection nobody is logged in. */
  onGetUserInfo() {
    const refresh = this.client.auth.getUserInfo().pipe(Effect.map((user) => this.setUser(user)));
    return this.activities.during('user', refresh);
  }

  tryLogin() {
    return this.during(
      'login',
      Effect.gen({ self: this }, function* () {
        const { email, password } = this;
        logger.debug('login with', email);
        yield* this.client.auth.login({ email, password });
        yield* this.enterAccount();
        yield* this.loadLists();
      }),
    );
  }

  tryRegister() {
    return this.during(
      'registration',
      Effect.gen({ self: this }, function* () {
        const { email, password } = this;
        logger.verbose('try register', email);
        yield* this.client.auth.register({ email, password });
        yield* this.enterAccount();
      }),
    );
  }

  /** Without a flow, the code is one that was typed and not one of a link. */
  verifyAccount({ code, flow }: { code: string; flow?: string }) {
    logger.debug('verify account', flow);
    const verify = this.client.auth
      .verification(code, flow)
      .pipe(Effect.map(() => runInAction(() => (this.isVerified = true))));
    return Effect.asVoid(this.during('verification', verify));
  }

  updatePassword(currentPassword: string, newPassword: string) {
    const old = { email: this.loggedInEmail, password: currentPassword };
    const update = this.client.auth.updatePassword({ old, newPassword });
    return this.during('password', update).pipe(
      Effect.tap(() => Effect.sync(() => this.onChangePassword(''))),
    );
  }

  /** Gives the id under which the mailed code counts. */
  requestResetCode() {
    return this.client.auth.requestRecovery({ email: this.email });
  }

  logout() {
    logger.verbose('logout');
    const leave = this.client.auth.logout().pipe(Effect.map(() => this.leaveAccount()));
    return this.during('login', leave);
  }

  deleteAccount() {
    logger.verbose('delete account');
    return this.asUser(this.client.auth.deleteAccount()).pipe(Effect.map(() => this.resetState()));
  }

  /** Forgets the account. The phone keeps its networks. */
  resetState(): void {
    logger.verbose('reset state');
    this.leaveAccount();
    this.isVerified = false;
    this.loggedInEmail = '';
    this.email = '';
    for (const cloudId of this.networks.keys()) this.ctx.networkStore.removeCloudInfo(cloudId);
    this.networks.clear();
  }

  fetchNetworks() {
    return Effect.suspend(() => (this.isFetchingNetworks ? Effect.void : this.loadNetworks()));
  }

  /** The network becomes a new one of the cloud. */
  uploadNetwork(network: Network) {
    const upload = this.send(network, (file) => this.client.networks.uploadNetwork(file, logProgress));
    return this.during('upload', upload).pipe(
      Effect.tap((info) => Effect.sync(() => this.upsertNetwork(info))),
    );
  }

  /** The network takes the place of one that the cloud has. */
  updateNetwork(cloudId: string, localNetworkId: string) {
    const { networkStore } = this.ctx;
    const loaded = Effect.promise(() => networkStore.loadNetwork(localNetworkId)).pipe(
      Effect.flatMap(orNotFound),
    );
    const update = Effect.acquireUseRelease(
      loaded,
      (network) =>
        this.send(network, (file) => this.client.networks.updateNetwork(cloudId, file, logProgress)),
      (network) =>
        Effect.sync(() => {
          if (network !== networkStore.networkActive) network.dispose();
        }),
    );
    return this.during('upload', update);
  }

  /** Gives the network's entry in the list of the phone. Fails if the phone has the network already. */
  downloadNetwork(cloudId: string) {
    const { networkStore } = this.ctx;
    const download = Effect.gen({ self: this }, function* () {
      logger.verbose(`download network: ${cloudId}`);
      const { network: text } = yield* this.client.networks.getNetwork(cloudId);
      const document = yield* parse(text);
      const network = yield* orNotFound(yield* Effect.promise(() => networkStore.importNetwork(document)));
      network.dispose();
      return yield* orNotFound(networkStore.getNetworkOverviewById(network.id));
    });
    return this.during('download', download);
  }

  deleteNetwork(cloudId: string) {
    return Effect.gen({ self: this }, function* () {
      logger.verbose(`delete network: ${cloudId}`);
      yield* this.asUser(this.client.networks.delete(cloudId));
      runInAction(() => this.networks.delete(cloudId));
      this.ctx.networkStore.removeCloudInfo(cloudId);
    });
  }

  /** Gives what the cloud has of the network, and fails when that is nothing. */
  isNetworkUploaded({ networkKey }: Pick<Network, 'networkKey'>) {
    return this.asUser(this.client.networks.getNetworks()).pipe(
      Effect.flatMap((infos) => orNotFound(infos.find((info) => info.networkKey === networkKey))),
    );
  }

  getGateway(networkCloudId: string) {
    return this.asUser(this.client.networks.getGateway(networkCloudId)).pipe(
      Effect.map((answer) => ('token' in answer ? Option.some<GatewayData>(answer) : Option.none())),
    );
  }

  addGateway(networkCloudId: string, gatewayId: string) {
    return this.asUser(this.client.networks.addGateway(networkCloudId, gatewayId));
  }

  loadLinkedClients() {
    const load = Effect.gen({ self: this }, function* () {
      const { account } = this;
      const clients = yield* this.client.accountLinking.getLinkedClients();
      if (account === this.account) this.setLinkedClients(clients);
    });
    return this.during('clients', load);
  }

  unlink(clientId: string) {
    return this.asUser(this.client.accountLinking.unlinkClient(clientId)).pipe(
      Effect.map(() => runInAction(() => this.linkedClients.delete(clientId))),
      Effect.asVoid,
    );
  }

  /** Hands over to the voice assistant, which comes back with a link. Never rejects. */
  onPressLinkWithAlexa = async (): Promise<void> => {
    logger.debug('link with alexa');
    const { linkingService } = this.ctx;
    const link = Effect.gen({ self: this }, function* () {
      const state = yield* makeLinkingState;
      const links = yield* this.client.accountLinking.getAppToAppLinkingURLs(state);
      const canOpen = yield* Effect.tryPromise(() => linkingService.canOpenURL(links.universalLink));
      // The query holds the state.
      logger.debug('can open: ', links.universalLink.split('?')[0], canOpen);
      const chosen = canOpen ? links.universalLink : links.fallbackLink;
      yield* Effect.tryPromise(() => linkingService.openURL(chosen));
    });
    await runPromiseSafe(this.asUser(link)).catch((error) =>
      logger.error('error while linking with alexa', error),
    );
  };

  /** Takes the query of the link with which the voice assistant comes back. */
  verifyLinking({ code, state }: { code?: string; state?: string } = {}) {
    logger.debug('verify linking');
    const verify = Effect.gen({ self: this }, function* () {
      if (!code || (yield* readLinkingState) !== state) return false;
      yield* this.client.accountLinking.link(code);
      yield* this.loadLinkedClients();
      return true;
    }).pipe(
      Effect.tapError(() => Effect.sync(() => this.setLinkingResult(false))),
      Effect.map((isLinked) => this.setLinkingResult(isLinked)),
    );
    return this.during('linking', verify);
  }

  /** Never rejects. */
  async verifyLinkingAsync(params?: { code?: string; state?: string }): Promise<void> {
    await runPromiseSafe(this.verifyLinking(params)).catch((error) =>
      logger.error('error while verifying linking', error),
    );
  }

  private get client(): LinvoMeshCloudClient {
    return this.ctx.meshCloudService;
  }

  /** Somebody has just logged in: what the app knows of an earlier account isn't theirs. */
  private enterAccount() {
    this.account = {};
    runInAction(() => {
      this.isLoggedIn = true;
      this.password = '';
      this.networks.clear();
      this.linkedClients.clear();
    });
    return this.onGetUserInfo();
  }

  private leaveAccount(): void {
    this.account = {};
    this.isLoggedIn = false;
    this.password = '';
  }

  private loadLists() {
    return Effect.andThen(this.loadNetworks(), this.loadLinkedClients());
  }

  private loadNetworks() {
    const load = Effect.gen({ self: this }, function* () {
      const { account } = this;
      const former = new Set(this.networks.keys());
      const infos = yield* this.client.networks.getNetworks();
      if (account === this.account) this.setNetworks(infos, former);
    });
    return this.during('networks', load);
  }

  /** What has changed here while the list was on its way is newer than the list. */
  private setNetworks(infos: readonly NetworkInfo[], former: ReadonlySet<string>): void {
    const isDeleted = (id: string) => former.has(id) && !this.networks.has(id);
    const listed = infos.filter(({ id }) => !isDeleted(id)).map((info) => this.entryFor(info));
    const added = this.networkList.filter(({ cloudNetworkId: id }) => !former.has(id));
    this.networks.replace([...listed, ...added].map((entry) => [entry.cloudNetworkId, entry]));
  }

  private upsertNetwork(info: NetworkInfo): void {
    this.networks.set(info.id, this.entryFor(info));
  }

  /** The same one as long as the cloud has the network: it may be busy. */
  private entryFor(info: NetworkInfo): CloudNetwork {
    const entry = this.networks.get(info.id);
    entry?.updateCloudNetworkInfo(info);
    return entry ?? new CloudNetwork({ cloudStore: this, networkStore: this.ctx.networkStore }, info);
  }

  private setLinkedClients(clients: readonly LinkedOAuthClient[]): void {
    this.linkedClients.replace(clients.map((client) => [client.id, client]));
  }

  private setLinkingResult(isLinked: boolean): void {
    this.linkingResult = isLinked;
  }

  private setUser(user: UserInfo): void {
    this.isLoggedIn = user.loggedIn;
    this.isVerified = user.loggedIn && user.accountVerified;
    this.loggedInEmail = user.loggedIn ? user.email : '';
    this.email = this.loggedInEmail;
  }

  /** Sends a file of the network, which doesn't outlast that: it holds all keys. */
  private send<Failure>(
    network: Network,
    transfer: (file: { name: string; uri: string }) => Effect.Effect<NetworkInfo, Failure>,
  ) {
    const { networkStore } = this.ctx;
    return Effect.gen(function* () {
      const saves = networkStore.getNetworkOverviewById(network.id)?.saves;
      const info = yield* Effect.acquireUseRelease(
        attempt(() => network.prepareNetworkForUpload()),
        (uri) => transfer({ name: network.name, uri }),
        (uri) => Effect.ignore(attempt(() => networkStore.ctx.fileService.unlink(uri))),
      );
      const overview = networkStore.getNetworkOverviewById(network.id);
      const { id, updateDate } = info;
      overview?.setCloudInfo({ id, updateDate, updatedLocally: overview.saves !== saves });
      return info;
    });
  }

  private during<Value, Failure, Needs>(
    activity: CloudActivity,
    program: Effect.Effect<Value, Failure, Needs>,
  ) {
    return this.activities.during(activity, this.asUser(program));
  }

  /** Notices when the cloud has ended the session. */
  private asUser<Value, Failure, Needs>(program: Effect.Effect<Value, Failure, Needs>) {
    return Effect.tapError(program, (error) =>
      error instanceof CloudNetworkError && error.status === UNAUTHORIZED
        ? this.onGetUserInfo()
        : Effect.void,
    );
  }
}

const logProgress = (fraction: number): void => logger.debug('upload progress', fraction);

const attempt = <Value>(call: () => Value | Promise<Value>) =>
  Effect.tryPromise({ try: async () => call(), catch: (err) => new CloudUnknownError({ err }) });

const orNotFound = <Value>(value: Value | null | undefined) =>
  value == null ? Effect.fail(new CloudNotFoundError()) : Effect.succeed(value);

/** The error of a text that is no JSON would quote the text. */
const parse = (text: string) =>
  Effect.try({
    try: (): unknown => JSON.parse(text),
    catch: () => new CloudUnknownError({ err: new Error('The network is no JSON') }),
  });
