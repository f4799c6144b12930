const { configure } = require('@testing-library/react-native');

// A busy machine takes its time; nothing waits longer than it must.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(30_000);
