import { Effect, Exit, Option } from 'effect';
import { action, actionBound, computed, makeObservable, observable, observableRef, when } from 'mobx';
import isEmail from 'validator/lib/isEmail';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { linkingService } from '@/core/services/LinkingService';
import { uploadIdsOf } from '@/mesh/formats/networkDocument';
import type { Network } from '@/network/networks/Network';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { forgetLinking, isOwnLinking, openAlexa } from './alexaLinking';
import { attempt, orNotFound, unlessDone } from './attempt';
import { CloudActivities, type CloudActivity } from './CloudActivities';
import type { CloudNetwork } from './CloudNetwork';
import { CloudNetworks } from './CloudNetworks';
import { CloudSessionError, hasSessionEnded, isGone, outlineOf } from './client/errors';
import type { UserInfo } from './client/LinvoMeshCloudAuth';
import type { LinvoMeshCloudClient } from './client/LinvoMeshCloudClient';
import type { LinkedOAuthClient } from './client/records';
import { answerConsent, type ConsentRequest } from './consent';
import { isAlexaClient } from './isAlexaClient';
import {
  connectGateway,
  type KnownNetwork,
  type MayReplace,
  parseDocument,
  receiveNetwork,
} from './receiveNetwork';
import { recogniseCopies } from './recogniseCopies';
import { sendNetwork } from './sendNetwork';

interface CloudStoreContext {
  env: Env;
  networkStore: NetworkStore;
  linkingService: Pick<typeof linkingService, 'canOpenURL' | 'openURL'>;
  meshCloudService: LinvoMeshCloudClient;
}

const PASSWORD_LENGTH = 8;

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
  clientsList: readonly LinkedOAuthClient[] = [];
  /** Whether the cloud has told which services these are. */
  areClientsKnown = false;
  /** How the last attempt to link the voice assistant ended. */
  linkingResult: boolean | null = null;
  /** With which it was linked. */
  private linkedCode?: string;
  private readonly networks: CloudNetworks;
  private readonly activities = new CloudActivities();
  /** Another one after each login and logout. */
  private account = {};
  /** Somebody has told who is logged in, since the app started. */
  private isUserKnown = false;

  constructor(readonly ctx: CloudStoreContext) {
    const { isDev, cloudDevUserName, cloudDevPassword } = ctx.env;
    this.networks = new CloudNetworks({ cloudStore: this, networkStore: ctx.networkStore });
    this.email = isDev ? cloudDevUserName : '';
    this.password = isDev ? cloudDevPassword : '';
    makeObservable<
      CloudStore,
      'account' | 'forgetClients' | 'setUser' | 'endAccount' | 'enterAccount' | 'leaveAccount'
    >(this, {
      account: observableRef,
      isLoggedIn: observable,
      loggedInEmail: observable,
      isVerified: observable,
      email: observable,
      password: observable,
      clientsList: observableRef,
      areClientsKnown: observable,
      linkingResult: observable,
      isValidEmail: computed,
      isAlexaLinked: computed,
      isAlexaMissing: computed,
      onChangeEmail: actionBound,
      onChangePassword: actionBound,
      onClearInputs: actionBound,
      resetState: action,
      setVerified: action,
      setLinkedClients: action,
      forgetClients: action,
      setLinkingResult: action,
      setUser: action,
      endAccount: action,
      enterAccount: action,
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

  /** Takes the id that the phone has for the network. */
  isUploading(networkId: string): boolean {
    return this.activities.isRunning('upload', networkId);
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
    return this.networks.list;
  }

  /** Whether the cloud has told which networks the account has. */
  get areNetworksKnown(): boolean {
    return this.networks.isKnown;
  }

  /** Networks of the phone that the account doesn't have. */
  get missingNetworks(): NetworkOverviewModel[] {
    return this.networks.missing;
  }

  /** Whether the account has a copy of the network that lacks what has changed since, and that nobody sees to yet. */
  isCopyOutdated({ networkOverview: overview }: Pick<Network, 'networkOverview'>): boolean {
    if (!this.isLoggedIn || !overview?.changedLocallySinceLastUpload) return false;
    return !this.missingNetworks.includes(overview) && !this.copyOf(overview)?.inProgress;
  }

  /** Whether the account has a copy of the network that this phone doesn't know. */
  isCopyFromElsewhere({ networkOverview: overview }: Pick<Network, 'networkOverview'>): boolean {
    return this.copyOf(overview)?.changedRemotely === true;
  }

  get isAlexaLinked(): boolean {
    return this.clientsList.some((client) => isAlexaClient(client, this.ctx.env));
  }

  /** Whether the cloud has told so. */
  get isAlexaMissing(): boolean {
    return this.areClientsKnown && !this.isAlexaLinked;
  }

  /** Keyboards that complete an address put a blank behind it. */
  onChangeEmail(email: string): void {
    this.email = email.trim();
  }

  onChangePassword(password: string): void {
    this.password = password;
  }

  onClearInputs(): void {
    this.email = '';
    this.password = '';
  }

  setVerified(isVerified: boolean): void {
    this.isVerified = isVerified;
  }

  setLinkedClients(clients: readonly LinkedOAuthClient[]): void {
    this.clientsList = clients;
    this.areClientsKnown = true;
  }

  setLinkingResult(isLinked: boolean): void {
    this.linkingResult = isLinked;
  }

  /** Finds out whether somebody is still logged in. Never fails. */
  initStore() {
    return Effect.gen({ self: this }, function* () {
      // Whoever starts the app without the internet is still logged in.
      yield* this.onGetUserInfo(this.isUserKnown ? undefined : yield* this.client.auth.getLastUser());
      if (this.isLoggedIn) yield* this.loadLists();
    }).pipe(
      Effect.catch((error) =>
        Effect.sync(() => logger.error('error while initializing store', outlineOf(error))),
      ),
    );
  }

  /** Never fails. When the cloud can't be asked, whoever is logged in stays so, unless something else is `likely`. */
  onGetUserInfo(likely?: UserInfo) {
    return this.activities.during(
      'user',
      Effect.gen({ self: this }, function* () {
        logger.verbose('get user info');
        const user = (yield* this.client.auth.getUserInfo()) ?? likely;
        if (user) this.setUser(user);
      }),
    );
  }

  tryLogin() {
    return this.activities.during(
      'login',
      Effect.gen({ self: this }, function* () {
        const { email, password } = this;
        logger.debug('login with', email);
        this.endAccount();
        this.enterAccount(yield* this.asUser(this.client.auth.login({ email, password })));
        yield* this.onGetUserInfo();
        yield* this.loadLists();
        // Left at the last moment, somebody may be logged in all the same.
      }).pipe(Effect.onInterrupt(() => Effect.sync(() => void runPromiseSafe(this.initStore())))),
    );
  }

  tryRegister() {
    return this.activities.during(
      'registration',
      Effect.gen({ self: this }, function* () {
        const { email, password } = this;
        logger.verbose('try register', email);
        this.endAccount();
        this.enterAccount(yield* this.asUser(this.client.auth.register({ email, password })));
        yield* this.onGetUserInfo();
        // An account that was there already may have some.
        yield* Effect.ignore(this.loadNetworks());
      }),
    );
  }

  /** Without a flow, the code is one that was typed and not one of a link. */
  verifyAccount({ code, flow }: { code: string; flow?: string }) {
    return this.during(
      'verification',
      Effect.gen({ self: this }, function* () {
        logger.debug('verify account', flow);
        const { auth } = this.client;
        yield* Effect.catchTag(auth.verification(code, flow), 'CloudVerificationError', (failure) =>
          // The link may have been opened before.
          Effect.flatMap(this.onGetUserInfo(), () => (this.isVerified ? Effect.void : Effect.fail(failure))),
        );
        // The mail may have been for another account of the household.
        const user = yield* auth.getUserInfo();
        this.setVerified(!user?.loggedIn || user.accountVerified);
      }),
    );
  }

  updatePassword(currentPassword: string, newPassword: string) {
    return this.during(
      'password',
      Effect.gen({ self: this }, function* () {
        const old = { email: this.loggedInEmail, password: currentPassword };
        yield* this.client.auth.updatePassword({ old, newPassword });
        this.onChangePassword('');
      }),
    );
  }

  /** Gives the id under which the mailed code counts. */
  requestResetCode() {
    return this.client.auth.requestRecovery({ email: this.email });
  }

  logout() {
    return this.activities.during(
      'login',
      Effect.gen({ self: this }, function* () {
        logger.verbose('logout');
        yield* this.asUser(this.client.auth.logout());
        yield* forgetLinking;
        this.leaveAccount();
      }),
    );
  }

  deleteAccount() {
    return this.activities.during(
      'login',
      Effect.gen({ self: this }, function* () {
        logger.verbose('delete account');
        yield* this.asUser(this.client.auth.deleteAccount());
        yield* forgetLinking;
        this.resetState();
      }),
    );
  }

  /** Forgets the account. The phone keeps its networks. */
  resetState(): void {
    logger.verbose('reset state');
    this.leaveAccount();
    this.isVerified = false;
    this.loggedInEmail = '';
    this.email = '';
    for (const { cloudNetworkId } of this.networkList) this.networks.remove(cloudNetworkId);
  }

  /** Does nothing while the list is on its way already. */
  fetchNetworks() {
    return Effect.suspend(() => (this.isFetchingNetworks ? Effect.void : this.loadNetworks()));
  }

  /** The network becomes a new one of the cloud. */
  uploadNetwork(network: Network) {
    return this.during(
      'upload',
      Effect.gen({ self: this }, function* () {
        const { networks } = this.client;
        const info = yield* sendNetwork(network, this.ctx.networkStore, (file) =>
          networks.uploadNetwork(file, logProgress),
        );
        this.networks.upsert(info);
        return info;
      }),
      network.id,
    );
  }

  /**
   * The same for one that needn't be open. If the account has got it meanwhile, from another phone or by an attempt
   * whose answer was lost, the list shows the two together, and its owner decides which is the better one.
   */
  uploadStoredNetwork(networkId: string) {
    const isMissing = () => this.missingNetworks.some(({ id }) => id === networkId);
    return this.during(
      'upload',
      Effect.gen({ self: this }, function* () {
        yield* this.loadLatestNetworks(networkId);
        if (isMissing()) yield* this.withNetwork(networkId, (network) => this.uploadNetwork(network));
      }),
      networkId,
    );
  }

  /**
   * The network takes the place of one that the cloud has. If another phone has changed that one since the list was
   * read, the list says so now, and its owner decides which is the better one.
   */
  updateNetwork(cloudId: string, localNetworkId: string) {
    const listed = () => this.networkList.find(({ cloudNetworkId }) => cloudNetworkId === cloudId);
    return this.during(
      'upload',
      Effect.gen({ self: this }, function* () {
        const { updateDate: known, changedRemotely: isDecided } = listed() ?? {};
        yield* this.loadLatestNetworks(localNetworkId);
        // Somebody may have opened and changed it while the list was on its way.
        return yield* this.withNetwork(localNetworkId, (network) => {
          // Opened, it may turn out to have lost what the cloud still has.
          const present = listed();
          if (known && present?.changedRemotely && (!isDecided || present.updateDate > known))
            return Effect.succeed({ id: cloudId, ...present.cloudNetworkInfo });
          return this.withListed(
            sendNetwork(network, this.ctx.networkStore, (file) =>
              this.client.networks.updateNetwork(cloudId, file, logProgress),
            ),
          );
        });
      }),
      localNetworkId,
    );
  }

  /**
   * Gives the network's entry in the list of the phone. Fails with `CloudDuplicateError` if the phone has something that
   * would be lost, unless its owner has said what becomes `ofKnown`, and if it may not be replaced any more.
   */
  downloadNetwork(cloudId: string, ofKnown?: KnownNetwork, mayReplace?: MayReplace) {
    return this.asUser(
      Effect.gen({ self: this }, function* () {
        logger.verbose(`download network: ${cloudId}`);
        const { imports, list } = this.ctx.networkStore;
        const stored = yield* this.withListed(this.client.networks.getNetwork(cloudId));
        const { id, updateDate } = stored;
        const document = yield* parseDocument(stored.network);
        const isUnchanged = list.getCloudNetworkById(cloudId)?.cloudInfo?.updatedLocally === false;
        const copy = yield* receiveNetwork(imports, document, { ofKnown, isUnchanged, mayReplace }).pipe(
          Effect.tapError(() => Effect.sync(() => this.networks.findAgain())),
        );
        const overview = yield* orNotFound(list.getNetworkOverviewById(copy.meshUUID));
        // The phone may know better, such as the key of a lamp that has joined anew.
        const updatedLocally = ofKnown === 'combined' || !imports.isInStepWith(copy);
        const uploadIds = overview.uploadIdsWith(uploadIdsOf(copy));
        // Of one that can't be read as a whole, the phone still lacks something.
        const known = imports.leftOut.length > 0 ? new Date(0) : updateDate;
        overview.setCloudInfo({ id, updateDate: known, updatedLocally, uploadIds });
        // One that can't be asked about is offered to be connected again.
        yield* Effect.ignore(this.bringGateway(id, copy.meshUUID));
        return overview;
      }),
    );
  }

  /** Whether a gateway, and the voice assistant with it, would lose the cloud together with the network. */
  connectsGateway(cloudId: string) {
    return this.getGateway(cloudId).pipe(
      Effect.map(Option.isSome),
      Effect.catchIf(isGone, () => Effect.succeed(false)),
    );
  }

  deleteNetwork(cloudId: string) {
    return this.asUser(
      Effect.gen({ self: this }, function* () {
        logger.verbose(`delete network: ${cloudId}`);
        yield* this.client.networks.delete(cloudId);
        this.networks.remove(cloudId);
      }),
    );
  }

  /** Gives what the cloud has of the network, and fails with `CloudNotFoundError` when that is nothing. */
  isNetworkUploaded({ networkKey }: Pick<Network, 'networkKey'>) {
    return this.asUser(
      Effect.gen({ self: this }, function* () {
        const infos = yield* this.client.networks.getNetworks();
        return yield* orNotFound(infos.find((info) => info.networkKey === networkKey));
      }),
    );
  }

  /** Gives nothing for a network without a gateway. */
  getGateway(networkCloudId: string) {
    return this.asUser(this.client.networks.getGateway(networkCloudId));
  }

  addGateway(networkCloudId: string, gatewayId: string) {
    return this.asUser(this.client.networks.addGateway(networkCloudId, gatewayId));
  }

  loadLinkedClients() {
    return this.during(
      'clients',
      Effect.gen({ self: this }, function* () {
        logger.verbose('load linked clients');
        this.setLinkedClients(yield* this.client.accountLinking.getLinkedClients());
      }),
    );
  }

  unlink(clientId: string) {
    return this.asUser(
      Effect.gen({ self: this }, function* () {
        yield* this.client.accountLinking.unlinkClient(clientId);
        this.setLinkedClients(this.clientsList.filter(({ id }) => id !== clientId));
      }),
    );
  }

  /** Tells another service whether it may use the account. */
  answerConsent(isAllowed: boolean, request: ConsentRequest) {
    const { linkingService } = this.ctx;
    return this.asUser(answerConsent(this.client.accountLinking, linkingService, isAllowed, request));
  }

  /** Hands over to the voice assistant, which comes back with a link. */
  linkWithAlexa() {
    logger.debug('link with alexa');
    return this.asUser(openAlexa(this.client.accountLinking, this.ctx.linkingService, this.loggedInEmail));
  }

  /** Never rejects. */
  onPressLinkWithAlexa = async (): Promise<void> => {
    await runPromiseSafe(this.linkWithAlexa()).catch((error) =>
      logger.error('error while linking with alexa', outlineOf(error)),
    );
  };

  /** Takes the query of the link with which the voice assistant comes back. */
  verifyLinking({ code, state }: { code?: string; state?: string } = {}) {
    return this.during(
      'linking',
      Effect.gen({ self: this }, function* () {
        logger.debug('verify linking');
        // Somebody has opened the same link twice.
        if (code && code === this.linkedCode) return !this.isAlexaMissing;
        // The link may have started the app.
        if (!this.isLoggedIn) yield* this.onGetUserInfo();
        if (!code || !(yield* isOwnLinking(state, this.loggedInEmail))) return false;
        const { accountLinking } = this.client;
        yield* Effect.catch(accountLinking.link(code), (failure) =>
          unlessDone(failure, this.loadLinkedClients(), () => this.isAlexaLinked),
        );
        yield* forgetLinking;
        this.linkedCode = code;
        // Linked is linked, also for a list that can't be had. What the app knows is older.
        this.forgetClients();
        yield* Effect.ignore(this.loadLinkedClients());
        return true;
      }).pipe(
        Effect.onExit((exit) => Effect.sync(() => this.setLinkingResult(Exit.isSuccess(exit) && exit.value))),
        Effect.asVoid,
      ),
    );
  }

  /** Never rejects. */
  async verifyLinkingAsync(params?: { code?: string; state?: string }): Promise<void> {
    await runPromiseSafe(this.verifyLinking(params)).catch((error) =>
      logger.error('error while verifying linking', outlineOf(error)),
    );
  }

  /**
   * What is done for an account ends with it: whoever logs in next must not get its answers, or their own account
   * changed. When it is the cloud that has ended the session, the app notices.
   */
  asUser<Value, Failure, Needs>(program: Effect.Effect<Value, Failure, Needs>) {
    const accountLeft = Effect.callback<never, CloudSessionError>((resume) => {
      const { account } = this;
      const stopWaiting = when(
        () => this.account !== account,
        () => resume(Effect.fail(new CloudSessionError({ reason: 'Could not get session' }))),
      );
      return Effect.sync(stopWaiting);
    });
    return Effect.raceFirst(program, accountLeft).pipe(
      Effect.tapError((error) =>
        hasSessionEnded(error) ? this.onGetUserInfo({ loggedIn: false }) : Effect.void,
      ),
    );
  }

  private get client(): LinvoMeshCloudClient {
    return this.ctx.meshCloudService;
  }

  private copyOf(overview: NetworkOverviewModel | undefined): CloudNetwork | undefined {
    return overview && this.networkList.find(({ localNetwork }) => localNetwork === overview);
  }

  private setUser(user: UserInfo): void {
    this.isUserKnown = true;
    // What the app knows of an earlier account isn't that of whoever is logged in now.
    if (user.loggedIn && user.email !== this.loggedInEmail) {
      this.networks.clear();
      this.forgetClients();
    }
    this.isLoggedIn = user.loggedIn;
    this.isVerified = user.loggedIn && user.accountVerified;
    this.loggedInEmail = user.loggedIn ? user.email : '';
    // Whoever isn't logged in may be typing one.
    if (user.loggedIn) this.email = user.email;
  }

  private forgetClients(): void {
    this.clientsList = [];
    this.areClientsKnown = false;
  }

  /** Also ends a login or a registration that somebody has left for another one. */
  private endAccount(): void {
    this.account = {};
  }

  private enterAccount(user: UserInfo): void {
    this.endAccount();
    this.setUser(user);
    this.password = '';
  }

  private leaveAccount(): void {
    this.endAccount();
    this.isLoggedIn = false;
    this.password = '';
  }

  private loadLists() {
    return Effect.andThen(this.loadNetworks(), this.loadLinkedClients());
  }

  /** Answers whether copies had to be compared, which takes its time. With an id of the phone, only that one's counts. */
  private loadNetworks(networkId?: string) {
    return this.during(
      'networks',
      Effect.gen({ self: this }, function* () {
        yield* this.readList();
        const unclear = this.networkList.filter(
          ({ isUnclear, localNetwork }) => isUnclear && (!networkId || localNetwork?.id === networkId),
        );
        yield* recogniseCopies(unclear, this.client.networks, this.ctx.networkStore.imports);
        return unclear.length > 0;
      }),
    );
  }

  /** Before an upload: while the copy is compared, another phone may send one. */
  private loadLatestNetworks(networkId: string) {
    return Effect.flatMap(this.loadNetworks(networkId), (hasTakenTime) =>
      hasTakenTime ? this.readList() : Effect.void,
    );
  }

  private readList() {
    return Effect.suspend(() => {
      logger.verbose('fetch networks');
      const showList = this.networks.expectList();
      return Effect.map(this.client.networks.getNetworks(), showList);
    });
  }

  private bringGateway(cloudId: string, localNetworkId: string) {
    return Effect.flatMap(this.client.networks.getGateway(cloudId), (place) =>
      Option.isSome(place)
        ? this.withNetwork(localNetworkId, (network) => connectGateway(network, place.value))
        : Effect.void,
    );
  }

  /** Another phone may have deleted what the list still has. */
  private withListed<Value, Failure, Needs>(program: Effect.Effect<Value, Failure, Needs>) {
    return Effect.tapError(program, (error) =>
      isGone(error) ? Effect.ignore(this.loadNetworks()) : Effect.void,
    );
  }

  /** Opens a network of the phone for as long as the program takes, unless it is open anyway. */
  private withNetwork<Value, Failure, Needs>(
    id: string,
    use: (network: Network) => Effect.Effect<Value, Failure, Needs>,
  ) {
    const { networkStore } = this.ctx;
    return Effect.acquireUseRelease(
      Effect.flatMap(
        attempt(() => networkStore.loadNetwork(id)),
        orNotFound,
      ),
      use,
      (network) =>
        Effect.sync(() => {
          if (network !== networkStore.networkActive) network.dispose();
        }),
    );
  }

  /** Shows that something runs for the account. */
  private during<Value, Failure, Needs>(
    activity: CloudActivity,
    program: Effect.Effect<Value, Failure, Needs>,
    id?: string,
  ) {
    return this.activities.during(activity, this.asUser(program), id);
  }
}

const logProgress = (fraction: number): void => logger.debug('upload progress', fraction);
