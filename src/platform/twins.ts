/**
 * Fails to compile when a browser twin lacks or changes something that its phone twin exports.
 * Twins need the same extension: the bundler takes `x.ts` before it looks for `x.web.tsx`.
 */
type Twin<Phone, _Browser extends Phone> = Phone;

/**
 * Each entry compiles only if the type of the browser module can be assigned to that of the phone
 * module, so the phone's stands first. Were `lockPortrait` missing from `./screen.web`, or did it
 * take another kind of argument, the entry of `./screen` would be an error. The browser twin may
 * export more, and its functions may take fewer parameters. Exported types aren't compared, as
 * `typeof import` sees values alone: `./updates.web` passes without an `UpdateOutcome` of its own.
 * A new pair of twins is checked only once it is listed here. These are types, so none of the
 * modules is loaded by this list.
 */
export type Twins = [
  Twin<typeof import('./backKey'), typeof import('./backKey.web')>,
  Twin<typeof import('./capture'), typeof import('./capture.web')>,
  Twin<typeof import('./crash'), typeof import('./crash.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./fileCache'), typeof import('./fileCache.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./jsonAnimation'), typeof import('./jsonAnimation.web')>,
  Twin<typeof import('./levels'), typeof import('./levels.web')>,
  Twin<typeof import('./localServer'), typeof import('./localServer.web')>,
  Twin<typeof import('./nativeDriver'), typeof import('./nativeDriver.web')>,
  Twin<typeof import('./nestedScroll'), typeof import('./nestedScroll.web')>,
  Twin<typeof import('./network'), typeof import('./network.web')>,
  Twin<typeof import('./photos'), typeof import('./photos.web')>,
  Twin<typeof import('./pickedSeconds'), typeof import('./pickedSeconds.web')>,
  Twin<typeof import('./promptLists'), typeof import('./promptLists.web')>,
  Twin<typeof import('./refreshControl'), typeof import('./refreshControl.web')>,
  Twin<typeof import('./screen'), typeof import('./screen.web')>,
  Twin<typeof import('./secrets'), typeof import('./secrets.web')>,
  Twin<typeof import('./sharedCode'), typeof import('./sharedCode.web')>,
  Twin<typeof import('./sound'), typeof import('./sound.web')>,
  Twin<typeof import('./spaceKey'), typeof import('./spaceKey.web')>,
  Twin<typeof import('./storePage'), typeof import('./storePage.web')>,
  Twin<typeof import('./updates'), typeof import('./updates.web')>,
  Twin<typeof import('./videoView'), typeof import('./videoView.web')>,
  Twin<typeof import('./webPage'), typeof import('./webPage.web')>,
  Twin<typeof import('./window'), typeof import('./window.web')>,
];
