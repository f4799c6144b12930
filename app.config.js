const { existsSync } = require('node:fs');

const certificate = './certs/certificate.pem';

/** Phones take new logic over the air only when it is signed: without a certificate in the build, none. */
module.exports = ({ config }) => ({
  ...config,
  updates: existsSync(`${__dirname}/${certificate}`)
    ? {
        ...config.updates,
        codeSigningCertificate: certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { ...config.updates, enabled: false },
});
