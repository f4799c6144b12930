const { existsSync } = require('node:fs');

const certificate = './certs/certificate.pem';
const store = process.env.EXPO_PUBLIC_APP_STORE;

/** Phones take new logic over the air only when it is signed: without a certificate in the build, none. */
module.exports = ({ config }) => ({
  ...config,
  updates: existsSync(`${__dirname}/${certificate}`)
    ? {
        ...config.updates,
        codeSigningCertificate: certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // New logic serves every store. The build itself keeps for which one it is.
        requestHeaders: store ? { 'expo-channel-name': store } : undefined,
      }
    : { ...config.updates, enabled: false },
});
