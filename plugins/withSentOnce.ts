import { cpSync } from 'node:fs';
import { join } from 'node:path';

import { CodeGenerator, withDangerousMod, withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

/** Lets Android send nothing twice: `SentOnce.kt` says why. */
const withSentOnce: ConfigPlugin = (config) => {
  const withSource = withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const source = join(platformProjectRoot, 'app/src/main/java/solvano/SentOnce.kt');
      cpSync(join(projectRoot, 'plugins/SentOnce.kt'), source);
      return project;
    },
  ]);
  return withMainApplication(withSource, (project) => {
    const { contents } = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: '    solvano.sendBodiesOnce()',
      tag: 'sent-once',
      anchor: 'super.onCreate()',
      offset: 1,
      comment: '    //',
    });
    project.modResults.contents = contents;
    return project;
  });
};

export default withSentOnce;
