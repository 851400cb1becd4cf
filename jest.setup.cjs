// Nothing leaves a test: requests are answered by the test itself or fail.
global.fetch = () => Promise.reject(new Error('Network request failed'));
