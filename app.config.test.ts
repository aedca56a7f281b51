/*
 * Runs Expo's own prebuild on a temporary copy of the project and reads the settings back out of
 * the Gradle, Xcode, plist and manifest files it writes. The settings reach app.config.ts as
 * environment variables of a child process, and each run has a folder of its own, so two runs can
 * go side by side. One test compares a run with the settings left blank to one with them filled
 * in; the other expects the run itself to fail.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

/**
 * Spread over process.env, these entries replace whatever the machine that runs the tests has set
 * under the same names.
 */
const none = {
  APP_VERSION: '',
  BUILD_NUMBER: '',
  APPLE_TEAM_ID: '',
  USES_NON_EXEMPT_ENCRYPTION: '',
  SENTRY_ORG: '',
  SENTRY_PROJECT: '',
};
const all = {
  APP_VERSION: '2.1.0',
  BUILD_NUMBER: '42',
  APPLE_TEAM_ID: 'ABCDE12345',
  USES_NON_EXEMPT_ENCRYPTION: 'false',
  SENTRY_ORG: 'vuxa',
  SENTRY_PROJECT: 'tavlo',
};

/** What the native projects say that are written with these settings. In a copy: the real folder stays as it is. */
async function prebuild(settings: Partial<NodeJS.ProcessEnv>) {
  const copy = mkdtempSync(join(tmpdir(), 'tavlo-prebuild-'));
  try {
    // Relative to the working directory, so the tests must start in the project's root. If the
    // config comes to read a file from another place, that belongs in this list too.
    for (const part of ['package.json', 'app.config.ts', 'src/app/assets', 'generated']) {
      cpSync(part, join(copy, part), { recursive: true });
    }
    // A link spares copying the packages, yet the expo command and the font paths under
    // ./node_modules still resolve inside the copy.
    symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
    const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings };
    // A non-zero exit rejects with an error whose message includes what the command wrote to
    // stderr.
    await promisify(execFile)('node_modules/.bin/expo', ['prebuild', '--no-install'], { cwd: copy, env });

    const read = (file: string) => readFileSync(join(copy, file), 'utf8');
    const gradle = read('android/app/build.gradle');
    const xcode = read('ios/VUXATavlo.xcodeproj/project.pbxproj');
    const push = 'OneSignalNotificationServiceExtension';
    const plists = read('ios/VUXATavlo/Info.plist') + read(`ios/${push}/${push}-Info.plist`);
    // Takes the first group of each match and drops repeats. One entry therefore means that all
    // places found agree: versionName "2.1.0" and the same version in the plists give ['2.1.0'].
    // No match gives [].
    const values = (text: string, pattern: RegExp) => [
      ...new Set([...text.matchAll(pattern)].map(([, value]) => value)),
    ];
    return {
      version: values(gradle + plists, /(?:versionName "|CFBundleShortVersionString<\/key>\s*<string>)(.*?)["<]/g),
      versionCode: values(gradle, /versionCode (.*)/g),
      buildNumber: values(plists, /CFBundleVersion<\/key>\s*<string>(.*)</g),
      team: values(xcode, /Development_?Team = (.*);/gi),
      oldestIos: values(xcode, /IPHONEOS_DEPLOYMENT_TARGET = (.*);/g).length,
      encryption: values(plists, /ITSAppUsesNonExemptEncryption<\/key>\s*<(.*)\/>/g),
      sourceMaps: [gradle.includes('sentry.gradle'), xcode.includes('sentry-xcode.sh')],
      lastsThrough: /MainActivity" android:configChanges="(.*?)"/
        .exec(read('android/app/src/main/AndroidManifest.xml'))?.[1]
        ?.split('|'),
      // Only libraries that are yet to be evaluated can be told of it.
      compileSdk: /compileSdkVersion\(rootProject[^]*com\.facebook\.react\.rootproject/.test(
        read('android/build.gradle'),
      ),
    };
  } finally {
    // Also runs when prebuild fails. It removes the link to node_modules, not the packages behind
    // it.
    rmSync(copy, { recursive: true, force: true });
  }
}

it('writes native projects with the settings of a build, and without', async () => {
  const lastsThrough = expect.arrayContaining(['orientation', 'fontScale', 'locale']) as unknown;
  // What both runs must share. An oldestIos of 1 means one distinct deployment target in the whole
  // Xcode project, push extension included.
  const always = { oldestIos: 1, compileSdk: true, lastsThrough };
  expect(await Promise.all([none, all].map(prebuild))).toEqual([
    {
      ...always,
      version: ['1.0.0'],
      versionCode: ['1'],
      buildNumber: ['1'],
      team: [],
      encryption: [],
      sourceMaps: [false, false],
    },
    {
      ...always,
      version: ['2.1.0'],
      versionCode: ['42'],
      buildNumber: ['42'],
      team: ['ABCDE12345'],
      encryption: ['false'],
      sourceMaps: [true, true],
    },
  ]);
}, 180_000);

// app.config.ts throws while Expo loads it, so the text expected here comes through the child
// process's error output.
it('refuses to build an app that would take unsigned updates', async () => {
  const settings = { ...none, EXPO_PUBLIC_UPDATE_URL: 'https://updates.test', UPDATE_CERTIFICATE: '' };
  await expect(prebuild(settings)).rejects.toThrow('EXPO_PUBLIC_UPDATE_URL needs UPDATE_CERTIFICATE');
});
