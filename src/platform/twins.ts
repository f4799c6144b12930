/** Fails to compile when a browser twin lacks or changes something that its phone twin exports. */
type Twin<Phone, _Browser extends Phone> = Phone;

export type Twins = [
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./localServer'), typeof import('./localServer.web')>,
  Twin<typeof import('./window'), typeof import('./window.web')>,
];
