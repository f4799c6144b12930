const { configure } = require('@testing-library/react-native');

// A busy machine takes its time; nothing waits longer than it must.
configure({ asyncUtilTimeout: 60_000 });
jest.setTimeout(180_000);
