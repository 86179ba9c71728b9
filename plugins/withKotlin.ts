import { cpSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import {
  CodeGenerator,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  type ConfigPlugin,
} from 'expo/config-plugins';

/** Puts the Kotlin beside this file into Android's project, and calls it there. Each says why it is needed. */
const withKotlin: ConfigPlugin = (config) => {
  const withSources = withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const ours = join(projectRoot, 'plugins');
      const theirs = join(platformProjectRoot, 'app/src/main/java/solvano');
      const sources = readdirSync(ours).filter((name) => name.endsWith('.kt'));
      for (const name of sources) cpSync(join(ours, name), join(theirs, name));
      return project;
    },
  ]);
  const withRequests = withMainApplication(withSources, (project) => {
    project.modResults.contents = under(
      'super.onCreate',
      project.modResults.contents,
      '    solvano.sendBodiesOnce()',
    );
    return project;
  });
  return withMainActivity(withRequests, (project) => {
    const started = under(
      'super.onCreate',
      project.modResults.contents,
      '    wasClosed = savedInstanceState != null',
    );
    project.modResults.contents = under('class MainActivity', started, onActivityResult);
    return project;
  });
};

const onActivityResult = `
  private var wasClosed = false

  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    super.onActivityResult(requestCode, resultCode, data)
    if (wasClosed) solvano.keepPicture(this, data)
    wasClosed = false
  }
`;

/** Writes lines under another, once; fails where there is none. */
function under(anchor: string, src: string, newSrc: string) {
  const place = { src, newSrc, anchor, tag: `solvano ${anchor}`, offset: 1, comment: '//' };
  return CodeGenerator.mergeContents(place).contents;
}

export default withKotlin;
