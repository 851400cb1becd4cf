// Runs in front of whatever a new clone may begin with, on whatever Node the host has: installs the packages when the
// lock file has changed since they were last installed. What follows runs on the Node that the project brings.
const { execSync } = require('node:child_process');
const { copyFileSync, existsSync, readFileSync } = require('node:fs');

const LOCK = 'package-lock.json';
const INSTALLED = 'node_modules/.installed-lock.json';

if (!existsSync(INSTALLED) || readFileSync(INSTALLED, 'utf8') !== readFileSync(LOCK, 'utf8')) {
  execSync('npm ci --include=dev --loglevel=error --no-audit --no-fund', { stdio: 'inherit' });
  copyFileSync(LOCK, INSTALLED);
}
